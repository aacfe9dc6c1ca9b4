type Kind = 'product' | 'shop' | 'ads' | 'banner' | 'category';

/** A row as a home lists it. */
export const row = (en: string, ar: string, type: Kind, items: object[]) => ({
  type,
  name: { en, ar },
  items: items.map((item) => ({ item })),
});
