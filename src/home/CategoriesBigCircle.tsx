import { StyleSheet, View } from 'react-native';

import { CategoryCircle, type CategoryCircleProps } from '../catalogue/CategoryCards';
import { screenWidth } from '../core/theme/sizing';
import { RoundMenu } from './RoundMenu';

interface CategoriesBigCircleProps {
  /** The first six are shown. */
  data: CategoryCircleProps[];
  textColor?: string;
  anyThingTitle: string;
  /** Without it the middle is only a title. */
  anyThingOnPress?: () => void;
}

/** Sections or departments around a tile for everything else. */
export const CategoriesBigCircle = ({
  data,
  textColor,
  anyThingTitle,
  anyThingOnPress,
}: CategoriesBigCircleProps) => (
  <View style={styles.room}>
    <RoundMenu
      size={3 * RADIUS}
      content={data.slice(0, 6).map((tile, place) => (
        <CategoryCircle key={place} {...tile} textColor={textColor} style={styles.tile} />
      ))}
      centerContent={
        <CategoryCircle
          iconSvgName="AnyThingSearch"
          title={anyThingTitle}
          onPress={anyThingOnPress}
          textColor={textColor}
          style={styles.tile}
        />
      }
    />
  </View>
);

const TILE = 96;
/** Wherever a finger turns it, each tile stays on the screen. */
const RADIUS = (screenWidth - TILE) / 2 - 4;

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  tile: { width: TILE },
});
