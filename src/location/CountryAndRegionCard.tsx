import { Picture } from '../components/Picture';
import { PlaceRow, type PlaceRowProps } from './PlaceRow';

interface CountryAndRegionCardProps extends PlaceRowProps {
  /** Such as a flag. Without it its room stays empty. */
  imageUri?: string;
}

export const CountryAndRegionCard = ({ imageUri, ...row }: CountryAndRegionCardProps) => (
  <PlaceRow {...row} after={<Picture uri={imageUri} style={{ width: 27, height: 18 }} />} />
);
