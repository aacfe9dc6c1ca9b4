import { BackIcon } from '../../components/buttons/BackIcon';
import { barStyles } from '../../components/choices/barStyles';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';

/** Leads to the gift card. */
export const GiftCardRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={barStyles.bar}>
    <SVG source="QRCode" />
    <Text style={barStyles.title}>{title}</Text>
    <BackIcon />
  </Touchable>
);
