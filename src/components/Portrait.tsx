import { SVG } from './icons/SVG';
import { Picture } from './Picture';

interface PortraitProps {
  /** Of the picture; without it a sign stands in for one. */
  uri?: string;
  size: number;
}

/** Somebody in a circle. */
export const Portrait = ({ uri, size }: PortraitProps) =>
  uri ? (
    <Picture
      uri={uri}
      contentFit="cover"
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  ) : (
    <SVG source="Avatar" width={size} height={size} />
  );
