/*
 * Loads the tips on offer and shows them as a row of pills, with a custom one at the end. The
 * chosen tip belongs to the parent: each press or keystroke goes out through onChoose and comes
 * back as the tip prop. Tips are matched by id alone, so the custom one stays chosen while its
 * amount changes. What is typed passes through amountIn before it is reported, and remains text so
 * that a half-typed number is not lost.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { FieldBox } from '../components/fields/FieldBox';
import { FieldInput } from '../components/fields/FieldInput';
import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useWhiteBox } from '../components/whiteBox';
import { useIsMarket } from '../core/AppType';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';
import { getDriverTips } from './checkoutRequests';
import type { DriverTipOption } from './records';

interface DriverTipProps {
  /**
   * Undefined means that no tip is chosen; then neither the cross nor the custom field is shown.
   */
  tip?: DriverTipOption;
  /** Gets nothing when the tip is taken back. */
  onChoose: (tip?: DriverTipOption) => void;
}

/**
 * The id 0 marks the custom tip, so no offered tip may use it. The number 0 as its amount means
 * that nothing was typed, and shows as an empty field. A typed 0 is the text "0", which is not
 * strictly equal to the number and therefore stays visible.
 */
const custom: DriverTipOption = { id: 0, amount: 0 };

/** Offers to tip the driver. */
export function DriverTip({ tip, onChoose }: DriverTipProps) {
  // The empty default covers a failed load too: the custom pill is still offered then, next to the
  // one that tries again. While loading, a spinner takes the place of the pills.
  const { data: offered = [], loading, failure, reload } = useAnswer(getDriverTips);
  const { textColorInWhiteBG: color } = useMyColors();
  const isMarket = useIsMarket();
  // A new array, so the unshift below leaves the loaded list alone. With nothing loaded and a
  // chosen tip of id 2, the pills are that tip and then the custom one.
  const options = [...offered, custom];
  // It may have been chosen when others were offered.
  if (tip && !options.some(({ id }) => id === tip.id)) options.unshift(tip);

  // The cross calls onChoose without an argument, so that no press event is taken for a tip. In
  // the custom field "1.2.3" is cut to "1.2" and ".5" becomes "0.5", while "12." is kept so that
  // decimals can follow. Only the digits 0 to 9 pass the filter, so others have to be converted
  // before the text gets there. If nothing is left, the amount goes back to the number 0.
  return (
    <View style={[useWhiteBox(), styles.box]}>
      <View style={styles.row}>
        <SVG source="DriveTip" color={color} />
        <View style={styles.texts}>
          <Text role="heading" style={[textStyles.name, { color }]}>
            {strings('Driver Tip')}
          </Text>
          <Text style={textStyles.text}>{strings('Would you like to tip?')}</Text>
        </View>
        {tip && (
          <Touchable
            small
            label={strings('Remove the tip')}
            onPress={() => onChoose()}
            style={[styles.remove, isMarket && { backgroundColor: myColors.red }]}
          >
            <Text style={styles.cross}>X</Text>
          </Touchable>
        )}
      </View>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={strings('Driver Tip')}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
      >
        {loading ? (
          <ActivityIndicator color={color} />
        ) : (
          options.map((option) => (
            <Pill
              key={option.id}
              option={option}
              isChosen={option.id === tip?.id}
              onPress={() => onChoose(option)}
            />
          ))
        )}
        {failure && (
          <Touchable onPress={reload} style={styles.pill}>
            <Text style={textStyles.smallRemark}>{strings('Try again')}</Text>
          </Touchable>
        )}
      </ScrollView>
      {tip?.id === custom.id && (
        <FieldBox style={[styles.field, { borderColor: color }]}>
          <FieldInput
            value={tip.amount === custom.amount ? '' : String(tip.amount)}
            onChangeText={(text) => onChoose({ ...tip, amount: amountIn(text) || custom.amount })}
            placeholder={strings('Custom Amount')}
            keyboardType="decimal-pad"
            returnKeyType="done"
            style={[styles.amount, { color }]}
          />
        </FieldBox>
      )}
    </View>
  );
}

/** The number in what was typed. Keyboards have different decimal marks. */
const amountIn = (text: string) =>
  text
    .replace(/[,٫]/g, '.')
    .replace(/[^\d.]/g, '')
    .replace(/^\./, '0.')
    .replace(/(\..*?)\..*/, '$1');

interface PillProps {
  option: DriverTipOption;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The id decides what is written: the custom pill gets a translated title and no amount, since its
 * amount stands in the field below.
 */
function Pill({ option: { id, name, image, amount }, isChosen, onPress }: PillProps) {
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.pill, isChosen && { borderColor: color }]}
    >
      {!!image && <Picture uri={image} contentFit="cover" style={styles.picture} />}
      <Text style={textStyles.smallRemark}>{id === custom.id ? strings('Custom') : name}</Text>
      {id !== custom.id && (
        <Text style={[textStyles.smallRemark, { color }]}>{joinParts([`+${amount}`])}</Text>
      )}
    </Touchable>
  );
}

/**
 * The radius of a pill is half its least height, 23 of 46, which rounds its ends. The row has the
 * same least height, so it doesn't shrink while only the spinner is in it. The custom field is 50
 * high and loses 1 to each border, which leaves the 48 of its input.
 */
const styles = StyleSheet.create({
  box: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  pills: { minHeight: 46, alignItems: 'center', gap: 8 },
  pill: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 23,
    backgroundColor: myColors.white,
  },
  picture: { width: 20, height: 20 },
  remove: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FF0000',
  },
  cross: { ...textStyles.title, color: myColors.white },
  field: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 25,
  },
  amount: { ...textStyles.field, height: 48 },
});
