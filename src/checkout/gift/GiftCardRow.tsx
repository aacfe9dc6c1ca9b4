/*
 * Draws a bar with a code icon, a title and an arrow that can be tapped as a whole. Where it leads
 * is up to the caller, through onPress, and the editor uses it to open the preview.
 */
import { BackIcon } from '../../components/buttons/BackIcon';
import { barStyles } from '../../components/choices/barStyles';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { useWhiteBox } from '../../components/whiteBox';
import { useMyColors } from '../../core/theme/Theme';

/** Leads to the gift card. */
export function GiftCardRow({ title, onPress }: { title: string; onPress: () => void }) {
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <Touchable onPress={onPress} style={[barStyles.bar, useWhiteBox()]}>
      <SVG source="QRCode" color={color} />
      <Text style={barStyles.title}>{title}</Text>
      <BackIcon color={color} />
    </Touchable>
  );
}
