/*
 * Keeps the pick-up points in a table by emirate and answers two questions from it: which points
 * an emirate has, and whether an id belongs to a country. Ids are unique across the whole table,
 * because isDeliveryPoint gets a point's id without its emirate.
 */
import type { Request } from 'express';

import { addressOf } from '../maps/address';
import { emirates, type Point, type SampleEmirate } from '../places';

const point = (id: number, en: string, ar: string, lat: number, lng: number) => ({
  id,
  name: { en, ar },
  lat,
  lng,
});

/** Where sacrifices can be picked up, by the id of the emirate. */
export const deliveryPoints: { [emirate: number]: ReturnType<typeof point>[] } = {
  1: [
    point(1, 'City Slaughterhouse', 'مسلخ المدينة', 24.4461, 54.3893),
    point(2, 'Khalifa City Market', 'سوق مدينة خليفة', 24.4236, 54.5712),
    point(3, 'Reem Island Market', 'سوق جزيرة الريم', 24.4948, 54.4021),
    point(4, 'Oasis Slaughterhouse', 'مسلخ الواحة', 24.2131, 55.7396),
  ],
  2: [
    point(5, 'Al Barsha Market', 'سوق البرشاء', 25.1064, 55.2053),
    point(6, 'Deira Slaughterhouse', 'مسلخ ديرة', 25.2654, 55.3142),
    point(7, 'Creek Market', 'سوق الخور', 25.2013, 55.2784),
  ],
  31: [
    point(8, 'Seeb Slaughterhouse', 'مسلخ السيب', 23.6651, 58.1924),
    point(9, 'Muttrah Market', 'سوق مطرح', 23.6127, 58.5634),
  ],
  41: [
    point(10, 'Al Olaya Market', 'سوق العليا', 24.6942, 46.6881),
    point(11, 'North Slaughterhouse', 'مسلخ الشمال', 24.8023, 46.6117),
    point(12, 'Central Slaughterhouse', 'المسلخ المركزي', 24.7178, 46.6802),
  ],
  42: [
    point(13, 'Al Rawdah Market', 'سوق الروضة', 21.5617, 39.1655),
    point(14, 'Harbour Slaughterhouse', 'مسلخ الميناء', 21.5402, 39.1791),
  ],
  51: [
    point(15, 'Salmiya Market', 'سوق السالمية', 29.3301, 48.0712),
    point(16, 'Jabriya Slaughterhouse', 'مسلخ الجابرية', 29.3214, 48.0293),
  ],
};

/**
 * An emirate without an entry gives an empty list. The address and emirate are added to copies, so
 * the table itself stays as it is.
 */
export const pointsIn = ({ id, name }: SampleEmirate) =>
  (deliveryPoints[id] ?? []).map((one: ReturnType<typeof point> & Point) => ({
    ...one,
    address: addressOf(one),
    emirate_id: { id, name },
  }));

/**
 * Id 8 is listed under emirate 31, so it counts only for a country that has this emirate. NaN
 * equals no id and gives false.
 */
export const isDeliveryPoint = ({ country }: Request, sentId: number) =>
  emirates[country].some(({ id }) => deliveryPoints[id]?.some((one) => one.id === sentId));
