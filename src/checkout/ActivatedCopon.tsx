/*
 * Draws a coupon code on a ticket picture, with an optional second line and a cross in the corner.
 * The ticket and the cross are two separate touchables side by side in one view, so a tap on the
 * cross removes the code without also pressing the ticket. The component keeps no state; the
 * caller decides through the props what can be pressed and what a press does.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useIsMarket } from '../core/AppType';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { h, w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';

interface ActivatedCoponProps {
  coponText: string;
  /** A second line: how long the code holds, or what it takes off. */
  coponDate?: string;
  /** Makes the ticket a button. */
  onPress?: () => void;
  /**
   * Called by the cross, which is drawn unless noDelete is set, whether or not this is given.
   */
  onRemove?: () => void;
  /** Leaves out the cross that removes the code. */
  noDelete?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A ticket with the code of a coupon. It grows with its texts. */
export function ActivatedCopon({
  coponText,
  coponDate,
  onPress,
  onRemove,
  noDelete = false,
  style,
}: ActivatedCoponProps) {
  // In the market app the picture is tinted with this colour; elsewhere the tint is undefined and
  // the picture keeps its own.
  const { textColorInWhiteBG } = useMyColors();
  // The picture is green.
  const tint = useIsMarket() ? textColorInWhiteBG : undefined;
  // Without onPress the ticket is disabled and has no button role, so it is not announced as
  // something to press. The cross comes after the ticket so that it lies on top of it.
  return (
    <View style={[styles.ticket, style]}>
      <Touchable
        disabled={!onPress}
        role={onPress ? 'button' : undefined}
        onPress={onPress}
        style={styles.body}
      >
        <Image source={PngImages.coponBG} tintColor={tint} style={styles.picture} />
        <Text style={styles.code}>{coponText}</Text>
        {!!coponDate && <Text style={styles.date}>{coponDate}</Text>}
      </Touchable>
      {!noDelete && (
        <Touchable
          label={strings('Remove coupon {{code}}', { code: coponText })}
          onPress={onRemove}
          style={styles.corner}
        >
          <View style={styles.disc}>
            <SVG source="CloseIcon" width={15} height={15} color={myColors.red} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The picture is laid behind the texts and stretched, so it follows the ticket when long texts
 * push it beyond its minimum height. The corner is 44 wide and high although the disc in it
 * measures only 21, which leaves a finger more room than the eye sees.
 */
const styles = StyleSheet.create({
  ticket: { width: w(229), minHeight: h(97) },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    // The texts stay between the dashes of the picture.
    paddingHorizontal: '14%',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch' },
  code: {
    ...textStyles.name,
    maxWidth: '100%',
    lineHeight: 21,
    textAlign: 'center',
    color: myColors.white,
  },
  date: {
    fontFamily: myfonts.ExtraLight,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: myColors.white,
  },
  corner: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: 44,
    height: 44,
    alignItems: 'flex-end',
    padding: 4,
  },
  disc: {
    width: 21,
    height: 21,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: myColors.gray5,
  },
});
