/**
 * The screens that are still to be written. Their routes stand in the tables but are not open yet. A
 * new screen moves from here to Screens.ts, and its parameters go into the routes.ts of its feature.
 */
export const missingScreens = [
  // Classified ads
  'AdReviews',
  'AddProductToMarket2',
  'AddProductToMarket3',
  'ListOfData',
  'ListOfData2',
] as const;

export type MissingScreen = (typeof missingScreens)[number];
