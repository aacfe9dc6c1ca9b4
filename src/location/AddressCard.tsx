/*
 * Draws a pressable card with a location picture, the address and up to two lines of detail. It
 * holds no state; the texts and the press handler come from the caller.
 */
import { Image, StyleSheet, View } from 'react-native';

import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface AddressCardProps {
  /**
   * This and each detail is cut off after two lines.
   */
  address: string;
  /**
   * An empty or missing detail takes up no line. The texts also serve as React keys, so the two
   * details must differ from each other.
   */
  addressDetailsTxt?: string;
  addressDetails?: string;
  onPress?: () => void;
}

/** An address to start with. */
export const AddressCard = ({
  address,
  addressDetailsTxt,
  addressDetails,
  onPress,
}: AddressCardProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <Image source={PngImages.Location} style={styles.picture} accessible={false} />
    <View style={styles.texts}>
      <Text style={styles.small}>{strings('Delivery to')}</Text>
      <Text numberOfLines={2} style={styles.address}>
        {address}
      </Text>
      {[addressDetailsTxt, addressDetails].filter(Boolean).map((line) => (
        <Text key={line} numberOfLines={2} style={styles.small}>
          {line}
        </Text>
      ))}
    </View>
  </Touchable>
);

/**
 * `minHeight` lets the card grow with longer texts, and `flex: 1` on the texts makes them wrap in
 * the width that the picture leaves.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 10,
    backgroundColor: myColors.white,
  },
  picture: { width: 32, height: 32, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
  small: { ...textStyles.smallDetail, lineHeight: 18 },
  address: { ...textStyles.row, lineHeight: 24, color: myColors.primary },
});
