/*
 * Draws a pressable bar with an optional round picture, the country's name under a small label,
 * and an arrow. The whole bar is one touch target, and what a press does is left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { HeaderSVG } from '../components/icons/HeaderSVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { isRTL, strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { h, w } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';

interface CountryTitleProps {
  title: string;
  /**
   * Missing or empty, it leaves no gap: the picture isn't drawn and the texts begin at the bar's
   * padding.
   */
  imageUri?: string;
  onPress?: () => void;
}

/** The bar above the emirates of a country. */
export const CountryTitle = ({ title, imageUri, onPress }: CountryTitleProps) => (
  <Touchable onPress={onPress} style={styles.bar}>
    {!!imageUri && <Picture uri={imageUri} contentFit="cover" style={styles.picture} />}
    <View style={styles.texts}>
      <Text style={styles.label}>{strings('Country')}</Text>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
    <HeaderSVG
      source={isRTL ? 'ArrowLeft' : 'ArrowRight'}
      color={myColors.white}
      width={35}
      height={35}
    />
  </Touchable>
);

/**
 * The radius of 17.5 is half of the picture's 35, which makes it a circle, so the two change
 * together. The texts take the remaining width and keep the arrow at the far end.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: h(72),
    flexDirection: 'row',
    alignItems: 'center',
    gap: w(15),
    paddingHorizontal: w(15),
    backgroundColor: myColors.primary,
  },
  picture: { width: 35, height: 35, borderRadius: 17.5 },
  texts: { flex: 1 },
  label: { fontFamily: myfonts.Light, fontSize: 14, color: myColors.white },
  title: { fontFamily: myfonts.Light, fontSize: 18, color: myColors.white },
});
