/*
 * Shows a pick-up point as two touch areas side by side: the body chooses the point, the pin opens
 * the map. They are siblings, so looking at the map doesn't change the choice. The card holds no
 * state, and without onPress its body is plain text with no radio role. One flag switches between
 * a tall card with a coloured bar and a compact row with a ring.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CornerCheck } from '../../components/choices/CornerCheck';
import { RadioRing } from '../../components/choices/RadioRing';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { h } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { openLocationOnMap } from '../../platform/openLocationOnMap';
import type { DeliveryPoint } from '../records';

/**
 * The map button needs both coordinates: if either is missing or 0, it is disabled and dimmed.
 */
interface DeliveryPointCardProps extends Pick<DeliveryPoint, 'name' | 'address' | 'lat' | 'lng'> {
  /**
   * In a row it fills the ring. Otherwise it colours the bar and adds a corner check.
   */
  checked?: boolean;
  /** Chooses the point. */
  onPress?: () => void;
  /** The look of the rows inside a white card. */
  row?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A pick-up point, with a button that shows the way there. */
export const DeliveryPointCard = ({
  name = '',
  address,
  lat,
  lng,
  checked = false,
  onPress,
  row = false,
  style,
}: DeliveryPointCardProps) => (
  <View style={[styles.card, row && styles.row, style]}>
    <Touchable
      disabled={!onPress}
      role={onPress ? 'radio' : undefined}
      aria-checked={onPress && checked}
      onPress={onPress}
      style={styles.body}
    >
      {row ? (
        <RadioRing checked={checked} />
      ) : (
        <View style={[styles.bar, checked && styles.checkedBar]} />
      )}
      <View style={styles.texts}>
        {row && <Text style={textStyles.text}>{strings('Delivery to')}</Text>}
        <Text style={[styles.name, row && styles.rowText]}>{name}</Text>
        <Text numberOfLines={2} style={[styles.address, row && styles.rowText]}>
          {address}
        </Text>
      </View>
    </Touchable>
    <Touchable
      label={strings('Show {{name}} on the map', { name })}
      disabled={!lat || !lng}
      onPress={() => openLocationOnMap({ lat, lng })}
      style={[styles.map, (!lat || !lng) && styles.nowhere]}
    >
      <SVG source="Location" />
    </Touchable>
    {checked && !row && <CornerCheck />}
  </View>
);

/**
 * The row styles are laid over the card's, so minHeight 0 is there to undo the height of the tall
 * card. The bar takes its 4 points of width even when unchecked and without colour, which keeps
 * the texts from shifting when a point is chosen.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: h(113),
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 10,
    backgroundColor: myColors.white,
  },
  row: { minHeight: 0, borderColor: '#F5F5F5', borderRadius: 8, backgroundColor: '#FAFAFA' },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  bar: { width: 4, height: 62, borderRadius: 2 },
  checkedBar: { backgroundColor: myColors.primary },
  texts: { flex: 1, gap: 4 },
  name: { ...textStyles.detail, lineHeight: 21, color: myColors.primary },
  address: { ...textStyles.detail, lineHeight: 21 },
  rowText: { ...textStyles.smallRemark, lineHeight: 18, color: '#525252' },
  map: { width: 52, alignItems: 'center', justifyContent: 'center' },
  nowhere: { opacity: 0.3 },
});
