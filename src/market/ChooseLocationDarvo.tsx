/*
 * Shows a place as a small still map with a pin and a caption, all of it one button that calls
 * `onPressOnMap`. It holds no state: the place and its name come from the caller, with defaults
 * for both.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { Map, type Point } from '../platform/Map';

interface ChooseLocationDarvoProps {
  /** Without it the map shows where most ads are from. */
  currentCoordnatess?: Point;
  /**
   * Runs for a press anywhere on the card, the caption included.
   */
  onPressOnMap: () => void;
  /** What the place is called. */
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small map that doesn't move, as the way to a large one. */
export const ChooseLocationDarvo = ({
  currentCoordnatess: point = usualPoint,
  onPressOnMap,
  text = strings('Mark your location on the map'),
  style,
}: ChooseLocationDarvoProps) => (
  <Touchable
    label={`${strings('Location')}, ${text}`}
    onPress={onPressOnMap}
    style={[styles.card, style]}
  >
    <View style={styles.map}>
      <Map
        still
        region={{ ...point, latitudeDelta: 0.25, longitudeDelta: 0.25 }}
        pins={[{ point }]}
      />
    </View>
    <View style={styles.caption}>
      <SVG source="Location" color={darvoMyColors.textColorInWhiteBG} />
      <Text style={[textStyles.text, styles.text]}>{text}</Text>
    </View>
  </Touchable>
);

/**
 * Used, pin included, while no point is given. The map spans 0.25 degrees around its point, here
 * from about 24.21 to 24.46 in latitude. The constant may stand below the component because
 * defaults are read when it renders.
 */
const usualPoint: Point = { latitude: 24.3345054, longitude: 54.3202133 };

/**
 * The hidden overflow cuts the map to the rounded corners of the card.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  map: { height: 140 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  text: { flex: 1 },
});
