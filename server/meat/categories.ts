/*
 * Lists the categories of the meat section as a flat array in which each entry points to its
 * parent by id, first those under a department and then those one level deeper. The compiler
 * checks both levels of parents.
 */
import type { DepartmentId } from '../catalogue/departments';

/**
 * The type parameters keep each id and parent as a literal type. With plain numbers the satisfies
 * checks below could not tell a wrong parent, and CategoryId would accept any number.
 */
const category = <Id extends number, Parent extends number>(
  id: Id,
  parent: Parent,
  en: string,
  ar: string,
  picture: string,
) => ({ id, parent, name: { en, ar }, picture });

const underDepartments = [
  category(201, 2, 'Sheep', 'الخراف', 'naimi-sheep'),
  category(202, 2, 'Goats', 'الماعز', 'mountain-goat'),
  category(203, 2, 'Camels', 'الإبل', 'young-camel'),
  category(204, 2, 'Calves', 'العجول', 'calf'),
  category(1001, 10, 'Lamb', 'لحم الغنم', 'lamb-leg'),
  category(1002, 10, 'Goat meat', 'لحم الماعز', 'lamb-shoulder'),
  category(1003, 10, 'Beef', 'لحم البقر', 'beef-steak'),
  category(1004, 10, 'Veal', 'لحم العجل', 'lamb-chops'),
  category(1005, 10, 'Camel meat', 'لحم الحاشي', 'beef-cubes'),
  category(1006, 10, 'Barbecue', 'الشواء', 'barbecue-box'),
  category(16901, 169, 'Rice dishes', 'أطباق الأرز', 'lamb-mandi'),
  category(16902, 169, 'Grills', 'المشاوي', 'mixed-grill'),
] satisfies { parent: DepartmentId }[];

const underCategories = [
  category(211, 201, 'Naimi', 'نعيمي', 'naimi-sheep'),
  category(212, 201, 'Najdi', 'نجدي', 'najdi-sheep'),
  category(213, 201, 'Imported', 'مستورد', 'naimi-sheep'),
] satisfies { parent: (typeof underDepartments)[number]['id'] }[];

export const categories = [...underDepartments, ...underCategories];

/** A department, or a category at any depth below one. */
export type CategoryId = DepartmentId | (typeof categories)[number]['id'];
