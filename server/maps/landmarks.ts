/*
 * Holds a fixed table of places, each with an id, a name in English and Arabic, and a position in
 * degrees. A small helper builds the rows, which keeps the table at one line per place. The place
 * search copies the rows into its own list, adds their surroundings to the description and matches
 * them by name beside the emirates and regions. The order of the rows counts there, because
 * equally good matches keep it.
 */
import type { Bilingual } from '../answer';

export interface Landmark {
  /**
   * Shares one set of ids with the emirates and regions: a lookup returns the first entry with an
   * equal id, so a landmark that reuses one of theirs could not be found by it.
   */
  id: string;
  name: Bilingual;
  /**
   * Decimal degrees, north and east positive.
   */
  lat: number;
  lng: number;
}

/**
 * Takes latitude before longitude. Both are plain numbers, so swapped values would still compile
 * and put the place elsewhere.
 */
const landmark = (id: string, en: string, ar: string, lat: number, lng: number): Landmark => ({
  id,
  name: { en, ar },
  lat,
  lng,
});

/** Places that customers look for by name. */
export const landmarks = [
  landmark('corniche', 'Corniche Park', 'حديقة الكورنيش', 24.4698, 54.3568),
  landmark('capital-mall', 'Capital Mall', 'مول العاصمة', 24.4489, 54.3912),
  landmark('khalifa-hospital', 'City Hospital', 'مستشفى المدينة', 24.4262, 54.5663),
  landmark('khalifa-park', 'Family Park', 'حديقة العائلة', 24.4121, 54.5905),
  landmark('island-university', 'Island University', 'جامعة الجزيرة', 24.4992, 54.4099),
  landmark('oasis-park', 'Oasis Park', 'حديقة الواحة', 24.2163, 55.7621),
  landmark('garden-university', 'Garden City University', 'جامعة مدينة الحدائق', 24.1992, 55.7204),
  landmark('airport', 'City Airport', 'مطار المدينة', 25.2236, 55.3387),
  landmark('downtown-mall', 'Downtown Mall', 'مول وسط المدينة', 25.1942, 55.2826),
  landmark('barsha-park', 'Pond Park', 'حديقة البحيرة', 25.1032, 55.2071),
  landmark('central-hospital', 'Central Hospital', 'المستشفى المركزي', 25.2631, 55.3203),
  landmark('gold-market', 'Old Market', 'السوق القديم', 25.2732, 55.3021),
  landmark('university-city', 'University City', 'المدينة الجامعية', 25.3342, 55.4402),
  landmark('lagoon-park', 'Lagoon Park', 'حديقة البحيرة الكبرى', 25.3216, 55.3911),
  landmark('opera', 'Opera Theatre', 'مسرح الأوبرا', 23.5987, 58.3991),
  landmark('beach-mall', 'Beach Mall', 'مول الشاطئ', 23.5802, 58.3702),
  landmark('seeb-market', 'Fish Market', 'سوق السمك', 23.6642, 58.1952),
  landmark('fort', 'Harbour Fort', 'قلعة الميناء', 23.6108, 58.5607),
  landmark('tower', 'Sky Tower', 'برج السماء', 24.6981, 46.6801),
  landmark('national-museum', 'History Museum', 'متحف التاريخ', 24.7203, 46.6888),
  landmark('north-hospital', 'North Hospital', 'مستشفى الشمال', 24.8121, 46.6163),
  landmark('jeddah-mall', 'Red Sea Centre', 'مركز البحر الأحمر', 21.5391, 39.1822),
  landmark('rawdah-park', 'Rose Garden', 'حديقة الورد', 21.5702, 39.1662),
  landmark('science-centre', 'Science Centre', 'المركز العلمي', 29.3291, 48.0802),
  landmark('campus', 'State University', 'جامعة الدولة', 29.3142, 48.0179),
  landmark('stadium', 'Sports Stadium', 'الاستاد الرياضي', 29.3399, 48.0364),
];
