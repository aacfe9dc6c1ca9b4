/**
 * Lists the sub-categories of the goods, each under one of the parents 2, 4 and 6, with a name in
 * two languages and a picture. The literal id given to each call is kept in its type.
 */
const category = <Id extends number>(
  id: Id,
  parent: 2 | 4 | 6,
  en: string,
  ar: string,
  picture: string,
) => ({ id, parent, name: { en, ar }, picture });

export const categories = [
  category(2101, 2, 'Vaccinations', 'التطعيمات', 'vaccination'),
  category(2102, 2, 'Examinations', 'الفحوصات', 'examination'),
  category(2103, 2, 'Home visits', 'الزيارات المنزلية', 'home-visit'),
  category(2104, 2, 'Laboratory', 'المختبر', 'laboratory'),
  category(2105, 2, 'Teeth and hooves', 'الأسنان والحوافر', 'dentist'),
  category(4101, 4, 'Feed', 'الأعلاف', 'camel-feed'),
  category(4102, 4, 'Hay and straw', 'البرسيم والتبن', 'hay'),
  category(4103, 4, 'Saddles and halters', 'السروج والأرسنة', 'saddle'),
  category(4104, 4, 'Care', 'العناية', 'grooming-set'),
  category(4105, 4, 'Falconry', 'مستلزمات الصقور', 'falcon-hood'),
  category(4106, 4, 'Stable equipment', 'تجهيزات الحظائر', 'bucket'),
  category(6101, 6, 'For riders', 'للفرسان', 'wooden-horse'),
  category(6102, 6, 'For falconers', 'للصقارين', 'falcon-glove'),
];

/**
 * Comes out as the union 2101 | 2102 and so on, so a product with an unlisted category does not
 * compile. Annotating the list with a plain number id would lose this.
 */
export type CategoryId = (typeof categories)[number]['id'];
