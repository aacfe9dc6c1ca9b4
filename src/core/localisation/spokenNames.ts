/** What a screen reader says of controls that show no text, where no shown text says it. */
export const spokenNames = {
  en: {
    Loading: 'Loading',
    'My position': 'My position',
    Apple: 'Apple',
    Increase: 'Increase',
    Decrease: 'Decrease',
    'Show password': 'Show password',
    'Hide password': 'Hide password',
    'Lowest price': 'Lowest price',
    'Highest price': 'Highest price',
  },
  ar: {
    Loading: 'جار التحميل',
    'My position': 'موقعي الحالي',
    Apple: 'أبل',
    Increase: 'زيادة',
    Decrease: 'تقليل',
    'Show password': 'إظهار كلمة المرور',
    'Hide password': 'إخفاء كلمة المرور',
    'Lowest price': 'أدنى سعر',
    'Highest price': 'أعلى سعر',
  },
};
