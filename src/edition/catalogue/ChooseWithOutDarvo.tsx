/*
 * Lists what belongs to a product as checkboxes that work in reverse: a checked one is a part to
 * leave out. The component keeps no state. It reads the parts left out from the choice, and a tap
 * hands onChoose the list with that part switched, so the tick shows once the owner passes the new
 * choice back in.
 */
import { StyleSheet, View } from 'react-native';

import { withSwitched } from '../../components/choices/withSwitched';
import { NoData } from '../../components/lists/NoData';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { valuesOf } from '../../product/choices';
import type { OptionProps } from '../../product/OptionSection';

/** What comes with a product. The choice holds what the customer doesn't want of it. */
export function ChooseWithOutDarvo({ section, choice, onChoose }: OptionProps) {
  // A choice can take other forms than a list, such as the string of a text section; valuesOf
  // gives the list that is searched and switched below.
  const leftOut = valuesOf(choice);
  if (!section.values.length) return <NoData top />;

  return (
    <View style={styles.cards}>
      {section.values.map((part) => {
        // Compared by id and not by object, so a part still counts as left out when the choice
        // holds another copy of it.
        const isLeftOut = leftOut.some(({ id }) => id === part.id);
        // With parts A and B and only B in the choice, A reads "want", while B is checked, struck
        // through and reads "don't want".
        return (
          <Touchable
            key={part.id}
            role="checkbox"
            aria-checked={isLeftOut}
            onPress={() => onChoose(withSwitched(leftOut, part))}
            style={[styles.card, isLeftOut && styles.leftOut]}
          >
            <View style={[styles.mark, isLeftOut && styles.marked]} />
            <Text style={[styles.name, isLeftOut && styles.leftOutName]}>{part.value}</Text>
            <Text style={[textStyles.remark, isLeftOut && styles.unwanted]}>
              ({strings(isLeftOut ? "don't want" : 'want')})
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  card: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderColor: myColors.cardBorder,
    borderRadius: 15,
    backgroundColor: '#FFFFFF',
  },
  leftOut: { borderColor: myColors.blue2 },
  mark: { width: 20, height: 20, borderRadius: 10, backgroundColor: myColors.cardBorder },
  marked: { backgroundColor: myColors.blue2 },
  name: { ...textStyles.row, flexShrink: 1 },
  leftOutName: { textDecorationLine: 'line-through', color: myColors.blue2 },
  unwanted: { color: myColors.red },
});
