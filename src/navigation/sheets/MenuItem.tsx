/*
 * Draws one tile: an icon above a title, a badge if there is something to count, and the primary
 * colour on border and title when selected. It keeps no state; the Menu sheet passes everything in
 * and handles the press.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { inTightRoom } from '../../platform/textScaling';

interface MenuItemProps {
  title: string;
  iconSvgName: string;
  /**
   * Zero hides the badge. The comparison with 0 also yields a boolean, so that a bare 0 is never
   * drawn outside a Text.
   */
  badgeCount?: number;
  selected?: boolean;
  onPress?: () => void;
}

/** One tile of the menu, a third of its width. */
export const MenuItem = ({
  title,
  iconSvgName,
  badgeCount = 0,
  selected = false,
  onPress,
}: MenuItemProps) => (
  <View style={styles.slot}>
    <Touchable onPress={onPress} style={[styles.tile, selected && styles.selectedTile]}>
      <SVG source={iconSvgName} />
      <Text {...inTightRoom} style={[styles.title, selected && styles.selectedTitle]}>
        {title}
      </Text>
      {badgeCount > 0 && (
        <View style={styles.badge}>
          <Text {...inTightRoom} style={styles.count}>
            {badgeCount}
          </Text>
        </View>
      )}
    </Touchable>
  </View>
);

/**
 * The 32 is the padding of 16 on both sides of the panel in Menu, so the two have to change
 * together or three tiles no longer fill a row. On a screen 392 wide a slot is 120 and its tile
 * 110.
 */
const slotWidth = (screenWidth - 32) / 3;

/**
 * The badge stands 8 above the tile's edge. It is placed by start, which follows the reading
 * direction, and its minWidth lets it grow with longer numbers.
 */
const styles = StyleSheet.create({
  slot: { width: slotWidth, alignItems: 'center', paddingVertical: 5 },
  tile: {
    width: slotWidth - 10,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: '#E5E5E5',
    borderRadius: 8,
  },
  selectedTile: { borderColor: myColors.primary },
  title: {
    marginTop: 10,
    paddingHorizontal: 2,
    fontFamily: myfonts.Regular,
    fontSize: 12,
    fontWeight: '400',
    textAlign: 'center',
    color: myColors.textPrimary,
  },
  selectedTitle: { color: myColors.primary },
  badge: {
    position: 'absolute',
    top: -8,
    start: 10,
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: myColors.primary,
  },
  count: { fontFamily: myfonts.SemiBold, fontSize: 10, color: myColors.white },
});
