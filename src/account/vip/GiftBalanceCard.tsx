/*
 * Draws two centred lines over a picture, one with the amount of a gift and one with its last day.
 * The amount goes through usePrice, while the date is put in unchanged, so the caller has to pass
 * it in the form that customers should read.
 */
import { ImageBackground, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { PngImages } from '../../components/PngImages';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { h, w } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface GiftBalanceCardProps {
  money: number | string;
  /** Written as it comes. */
  expireDate: string;
  /**
   * Goes straight to Touchable, which wraps the whole card.
   */
  onPress?: () => void;
  /**
   * Sets the picture's width alone; the height stays h(80) whatever is given here. Left out, it is
   * w(329).
   */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** Tells of money that was given, and until when it can be spent. */
export function GiftBalanceCard({
  money,
  expireDate,
  onPress,
  width = w(329),
  style,
}: GiftBalanceCardProps) {
  const price = usePrice();
  return (
    <Touchable onPress={onPress} style={style}>
      <ImageBackground source={PngImages.packageBG} style={[styles.face, { width }]}>
        <Text style={styles.text}>
          {joinParts([strings('You have got'), price(money), strings('gift')], ' ')}
        </Text>
        <Text style={styles.text}>{joinParts([strings('You will end in'), expireDate], ' ')}</Text>
      </ImageBackground>
    </Touchable>
  );
}

/**
 * The picture is drawn inside the face, so without the hidden overflow its corners would stick out
 * of the rounded ones.
 */
const styles = StyleSheet.create({
  face: {
    height: h(80),
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 8,
    overflow: 'hidden',
  },
  text: { fontFamily: myfonts.Bold, fontSize: 14, textAlign: 'center', color: myColors.white },
});
