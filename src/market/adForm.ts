import type { Page } from '../core/routing/pages';
import type { Ad } from './records';

/** The form that posts an ad: in a department, if that is known, or for one that is changed. */
export const adForm = (params?: { category_id: number } | { ad: Ad }): Page => [
  'AddAd',
  { screen: 'AddProductToMarket1', params },
];
