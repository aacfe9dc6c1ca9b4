/*
 * Reads the name of the current region from the store and draws it beside a location icon in a
 * white pill, which follows when the region changes.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { useAppSelector } from '../../core/store/appStore';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';

/** The area in which the customer is served, once one is chosen. */
export function AreaPill() {
  const area = useAppSelector(({ address }) => address.currentRegion.name);
  // Without a name the pill is left out altogether, so that no empty white shape takes up room.
  if (!area) return null;
  return (
    <View style={styles.pill}>
      <SVG source="Location" width={14} height={14} />
      <Text style={textStyles.smallDetail}>{area}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: myColors.white,
  },
});
