import { Image, type ImageProps } from 'expo-image';

interface PictureProps extends Pick<ImageProps, 'style' | 'contentFit'> {
  /** A missing address leaves the picture's room empty. */
  uri?: string;
  /** What a screen reader says of it; without it the picture is decoration. */
  label?: string;
}

/** A picture from the server, kept on the phone once it was loaded. */
export const Picture = ({ uri, label, ...rest }: PictureProps) => (
  <Image
    source={uri || undefined}
    recyclingKey={uri}
    accessible={!!label}
    // Without one, browsers read out the address of the picture.
    accessibilityLabel={label ?? ''}
    {...rest}
  />
);
