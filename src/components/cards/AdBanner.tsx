import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { Picture } from '../Picture';
import { Touchable } from '../Touchable';

export interface AdBannerProps {
  /** The address of the picture. */
  imageUri?: string;
  onPress?: () => void;
  /** What a screen reader says. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A picture as wide as the room it stands in, which may lead somewhere. */
export const AdBanner = ({
  imageUri,
  onPress,
  label = strings('Offers'),
  style,
}: AdBannerProps) => (
  <Touchable
    role={onPress ? 'button' : 'img'}
    label={label}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.banner, style]}
  >
    <Picture uri={imageUri} contentFit="cover" style={StyleSheet.absoluteFill} />
  </Touchable>
);

const styles = StyleSheet.create({
  banner: { width: '100%', height: 140, borderRadius: 10, overflow: 'hidden' },
});
