/*
 * Shows the chosen option on a button and lists all options in a modal window when it is pressed.
 * Opening measures the button first, because the list is placed in window coordinates, outside the
 * button's own layout. The measured place doubles as the open state: while it is undefined, the
 * list is closed. The caller keeps the choice.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { screenHeight, screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { ModalWindow } from '../../platform/ModalWindow';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface DropDownProps<Option> {
  options: readonly Option[];
  chosen?: Option;
  onChoose: (option: Option) => void;
  /** What is chosen here, for a screen reader. */
  label?: string;
  arrow?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The height of one option, used both to style it and to predict the list's height. The two must
 * agree, or the check for room goes wrong.
 */
const ROW = 44;

/** Shows the chosen option and opens the others right below it, or above where there is no room. */
export function DropDown<Option extends { id: number | string; name: string }>({
  options,
  chosen,
  onChoose,
  label,
  arrow,
  style,
}: DropDownProps<Option>) {
  // The view around the button is marked as not collapsable, so that a native view remains to be
  // measured.
  const button = useRef<View>(null);
  // The keys are style names, as the object goes straight into the list's style. The list is at
  // least as wide as the button.
  const [place, setPlace] = useState<{ top: number; start: number; minWidth: number }>();

  // The measurement arrives in a callback, so the list opens only after it, and each opening
  // measures afresh.
  const open = () =>
    button.current?.measureInWindow((left, top, minWidth, height) => {
      // Five options need 220. With a button at 600 that is 40 high on a screen of 800, the list
      // would end at 860, so it opens above, at 600 - 220 = 380. A list too long for the space
      // above starts at 0.
      const listHeight = options.length * ROW;
      const isRoomBelow = top + height + listHeight < screenHeight;
      setPlace({
        top: isRoomBelow ? top + height : Math.max(0, top - listHeight),
        start: isRTL ? screenWidth - left - minWidth : left,
        minWidth,
      });
    });

  // Closes the list before reporting. Tapping the option that is already chosen reports it again.
  const choose = (option: Option) => {
    setPlace(undefined);
    onChoose(option);
  };

  return (
    <View ref={button} collapsable={false}>
      <Touchable
        small
        label={[label, chosen?.name].filter(Boolean).join(', ')}
        aria-expanded={!!place}
        onPress={open}
        style={[styles.button, style]}
      >
        <Text numberOfLines={1} style={styles.chosen}>
          {chosen?.name}
        </Text>
        {arrow}
      </Touchable>
      <ModalWindow isVisible={!!place} label={label} onClose={() => setPlace(undefined)}>
        <Pressable style={styles.around} accessible={false} onPress={() => setPlace(undefined)}>
          <View style={[styles.list, place]}>
            {options.map((option) => (
              <Touchable
                key={option.id}
                role="radio"
                aria-checked={option.id === chosen?.id}
                onPress={() => choose(option)}
                style={styles.option}
              >
                <Text style={textStyles.row}>{option.name}</Text>
              </Touchable>
            ))}
          </View>
        </Pressable>
      </ModalWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  chosen: { ...textStyles.row, flexShrink: 1, fontFamily: myfonts.ExtraLight },
  around: { flex: 1 },
  list: {
    position: 'absolute',
    maxHeight: '100%',
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  option: { height: ROW, justifyContent: 'center', paddingHorizontal: 16 },
});
