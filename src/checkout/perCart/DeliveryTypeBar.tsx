/*
 * Draws two options as a radio group in the shape of a pill. It keeps no state: the chosen type
 * comes in, and a tap goes out through onChoose.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { DeliveryAddressType } from '../../core/store/DeliveryAddressType';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';

/**
 * The titles are keys, translated while rendering, so the language in force then applies. Without
 * "as const" the rows would be plain arrays, and taking one apart would no longer tell a type from
 * a title.
 */
const types = [
  [DeliveryAddressType.UserAddress, 'To Address'],
  [DeliveryAddressType.PickupPoint, 'Delivery Points'],
] as const;

interface DeliveryTypeBarProps {
  chosen: DeliveryAddressType;
  /**
   * Called also for the option already chosen, so the receiver has to cope with that, as
   * chooseType in Delivery does.
   */
  onChoose: (type: DeliveryAddressType) => void;
}

/** Asks whether a sacrifice is delivered or picked up. */
export const DeliveryTypeBar = ({ chosen, onChoose }: DeliveryTypeBarProps) => (
  <>
    <Text style={textStyles.paragraph}>{strings('Select delivery method to your order')}</Text>
    <View role="radiogroup" aria-label={strings('Delivery Method')} style={styles.bar}>
      {types.map(([type, title]) => {
        const isChosen = type === chosen;
        return (
          <Touchable
            key={type}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(type)}
            style={[styles.type, isChosen && styles.chosen]}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{strings(title)}</Text>
          </Touchable>
        );
      })}
    </View>
  </>
);

/**
 * The radii fit each other: an option 44 high is fully round at 22, and with a padding of 4 the
 * bar is 52 high and round at 26.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: 4, borderRadius: 26, backgroundColor: myColors.borderLine },
  type: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  chosen: { backgroundColor: myColors.white },
  name: { ...textStyles.name, color: myColors.primary },
  chosenName: { color: myColors.black },
});
