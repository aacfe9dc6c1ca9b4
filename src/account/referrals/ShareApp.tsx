/*
 * Draws a pressable banner that offers points for inviting friends. It keeps no state and opens
 * nothing itself: a press runs `onPress`, for which `ShareAppScreen` passes the function that
 * opens the invitation window. The number stands between two translated words, so 1000 gives "Get
 * 1000 Point" where the translations equal their keys.
 */
import { StyleSheet, View } from 'react-native';

import { BackIcon } from '../../components/buttons/BackIcon';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';

interface ShareAppProps {
  /** What an invitation is worth. */
  points?: number;
  /**
   * Left out, the card looks the same but has no action for a press.
   */
  onPress?: () => void;
}

/** Promises points to customers who invite their friends. */
export const ShareApp = ({ points = 0, onPress }: ShareAppProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <SVG source="ShareApp" color={myColors.white} />
    <View style={styles.texts}>
      <Text style={styles.points}>{`${strings('Get')} ${points} ${strings('Point')}`}</Text>
      <Text style={styles.appeal}>{strings('Share the application with your friends now!')}</Text>
    </View>
    <BackIcon color={myColors.white} />
  </Touchable>
);

/**
 * `flex: 1` gives the texts the width that the icons leave over, so a long translation wraps
 * within it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: myColors.primary,
  },
  texts: { flex: 1, gap: 4 },
  points: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.white },
  appeal: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.white },
});
