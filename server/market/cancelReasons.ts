/** Why people remove their ads. */
export const cancelReasons = [
  { id: 1, reason: { en: 'I sold it here', ar: 'تم البيع من خلال التطبيق' } },
  { id: 2, reason: { en: 'I sold it elsewhere', ar: 'تم البيع في مكان آخر' } },
  { id: 3, reason: { en: 'I no longer want to sell it', ar: 'لم أعد أرغب في البيع' } },
];
