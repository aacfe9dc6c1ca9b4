/*
 * Draws a PlaceRow with a location icon before it and a check mark after it when the row is
 * checked.
 */
import { SVG } from '../components/icons/SVG';
import { PlaceRow, type PlaceRowProps } from './PlaceRow';

export const RegionCard = (row: PlaceRowProps) => (
  <PlaceRow
    {...row}
    before={<SVG source="LocationNew" />}
    after={row.checked && <SVG source="Check2" />}
  />
);
