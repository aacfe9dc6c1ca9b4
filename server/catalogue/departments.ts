/*
 * Holds the departments of the meat and the market servers, and names the ids that other code
 * treats specially. The ids keep their literal types from the helper through the lists to
 * DepartmentId, so the compiler can check which meat departments exist.
 */
import type { Department } from '../../src/catalogue/records';
import type { Bilingual } from '../answer';

export interface SampleDepartment {
  id: number;
  name: Bilingual;
  picture: string;
  type?: Department['type'];
}

/**
 * Id makes the type of department(10, …).id the literal 10. With a plain number here, DepartmentId
 * would widen to number and accept ids that no department has.
 */
const department = <Id extends number>(
  id: Id,
  en: string,
  ar: string,
  picture: string,
  type?: Department['type'],
) => ({ id, name: { en, ar }, picture, type });

/** Those with rules of their own. */
export const SACRIFICES = 2;
/**
 * These ids belong to the meat list. In the market 2 means the veterinary clinics, so a comparison
 * with SACRIFICES also has to rule out the market, as voucherFor does.
 */
export const DONATIONS = 3;
export const FEASTS = 157;
export const GIFTS = 168;
export const RESTAURANTS = 169;
export const IN_30_MINUTES = 232;

/** The departments of the two kinds of servers. */
export const departments = {
  meat: [
    department(SACRIFICES, 'Sacrifices', 'الأضاحي', 'NewIcons/Udhyaa.png'),
    department(DONATIONS, 'Donations', 'التبرعات', 'NewIcons/Donations.png'),
    department(10, 'Butcher', 'الجزارة', 'NewIcons/Butcher.png'),
    department(11, 'Poultry', 'الدواجن', 'NewIcons/chicken.png'),
    department(12, 'Fish', 'الأسماك', 'NewIcons/Fish.png'),
    department(13, 'Vegetables and fruits', 'الخضار والفواكه', 'NewIcons/Vegetables&Fruits.png'),
    department(14, 'Spices', 'البهارات', 'NewIcons/Spices.png'),
    department(GIFTS, 'Gifts', 'الهدايا', 'NewIcons/gifts.png'),
    department(RESTAURANTS, 'Restaurants', 'المطاعم', 'NewIcons/Fawalah.png'),
    department(FEASTS, 'Feasts', 'الولائم', 'NewIcons/productivefamilies.png'),
    department(IN_30_MINUTES, 'In 30 minutes', 'خلال 30 دقيقة', 'NewIcons/30min.png'),
  ],
  market: [
    department(1, 'Livestock market', 'سوق المواشي', 'camelMarket.png', 'ads'),
    department(2, 'Veterinary clinics', 'العيادات البيطرية', 'sheepMarket.png', 'clinics'),
    department(4, 'Animal care', 'مستلزمات الحيوانات', 'cowMarket.png', 'products'),
    department(6, 'Gifts', 'الهدايا', 'NewIcons/gifts.png', 'products'),
  ],
};

/**
 * The union of the ids in the meat list, which grows with each department added there; the
 * market's ids are not part of it.
 */
export type DepartmentId = (typeof departments.meat)[number]['id'];
