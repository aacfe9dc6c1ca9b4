import { useEndPoint, type PageSource } from '../components/lists/useEndPoint';
import { Ad } from './records';

const keyOf = ({ id }: Ad) => String(id);

/** The ads of an end point, page by page, for an `AdGrid`. */
export const useAds = (source: PageSource) => ({
  ...useEndPoint(source, { readItem: Ad, keyOf }),
  keyOf,
});
