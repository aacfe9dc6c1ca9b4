/*
 * Draws one selectable tile of a radio group, used for dates, counted days and times alike. The
 * type decides how the title is turned into a label, and the look decides which style set dresses
 * it. Each set pairs its base styles with checked ones that are laid over them, so a chosen tile
 * needs no markup of its own. The tile keeps no state: whether it is checked comes from the
 * parent, which hears of a press through onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { marketBox, marketChosen } from '../../components/whiteBox';
import { timeText } from '../../core/localisation/slotText';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { dayLabel } from './deliveryDays';

export interface DateTimeCardProps {
  /** A "date" shows its weekday, a "time" its hours, and anything else what it is called. */
  type?: string;
  /**
   * For a "date" or a "time" this is the raw value, which is formatted here. With no type it must
   * be ready to show, as DayCards passes it after calling dayLabel itself.
   */
  title?: string;
  /**
   * Shown as it comes, whatever the type. DayCards puts a counted day here and gives no title, so
   * such a tile has this text alone.
   */
  describtion?: string;
  checked?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface DateTimeTileProps extends DateTimeCardProps {
  look: keyof typeof looks;
  /** What a screen reader says where the texts don't tell it from others. */
  spokenName?: string;
  /** Stands before the texts. */
  before?: ReactNode;
}

/**
 * The default empty title goes through here as well. Whatever comes back empty is not rendered, so
 * it leaves no blank line or extra gap in the tile.
 */
const labelOf = (type: string | undefined, title: string) => {
  if (type === 'date') return dayLabel(title);
  return type === 'time' ? timeText(title) : title;
};

/** A date, a day or the times of a delivery among those that can be chosen. */
export function DateTimeTile({
  look,
  type,
  title = '',
  describtion,
  checked = false,
  disabled = false,
  spokenName,
  before,
  onPress,
  style,
}: DateTimeTileProps) {
  const styles = looks[look];
  const label = labelOf(type, title);

  // Later styles win: the checked box over the plain one, then the dimming, then the caller's
  // style. Entries that are false or undefined are skipped by React Native.
  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      label={spokenName}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, checked && styles.checkedBox, disabled && { opacity: 0.5 }, style]}
    >
      {before}
      {!!label && <Text style={[styles.label, checked && styles.checkedLabel]}>{label}</Text>}
      {!!describtion && (
        <Text style={[styles.describtion, checked && styles.checkedDescribtion]}>
          {describtion}
        </Text>
      )}
    </Touchable>
  );
}

const { primary, white } = myColors;
const { textColorInWhiteBG: blue } = darvoMyColors;
/**
 * Shared by the row and shadow looks. Both have a white border of the same width when unchecked,
 * so choosing a tile changes its colours but not its size.
 */
const shaded = { borderColor: primary, backgroundColor: '#F2F4F7' };

interface Look {
  box: ViewStyle;
  checkedBox: ViewStyle;
  label: TextStyle;
  checkedLabel: TextStyle;
  describtion: TextStyle;
  /**
   * Only the market look sets it. In the others the description looks the same whether checked or
   * not.
   */
  checkedDescribtion?: TextStyle;
}

/**
 * The keys are the values that look accepts. The Record type makes a look that lacks one of the
 * required styles fail to compile.
 */
const looks: Record<'card' | 'row' | 'shadow' | 'market', Look> = {
  /** Of the sheets. */
  card: StyleSheet.create({
    box: {
      minHeight: 60,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      padding: 8,
      borderWidth: 1,
      borderColor: myColors.cardBorder,
      borderRadius: 8,
      backgroundColor: white,
    },
    checkedBox: { borderColor: primary },
    label: { ...textStyles.smallRemark, color: myColors.graynew },
    checkedLabel: { color: primary },
    describtion: { ...textStyles.name, textAlign: 'center' },
  }),
  row: StyleSheet.create({
    box: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 12,
      paddingVertical: 5,
      borderWidth: 1,
      borderColor: white,
      borderRadius: 10,
      backgroundColor: white,
    },
    checkedBox: shaded,
    label: { ...textStyles.detail, flexShrink: 1, color: myColors.textDarkNew },
    checkedLabel: { color: primary },
    describtion: { ...textStyles.detail, flexShrink: 1, color: myColors.textDarkNew },
  }),
  shadow: StyleSheet.create({
    box: {
      minHeight: 46,
      justifyContent: 'center',
      marginHorizontal: 10,
      marginVertical: 5,
      paddingHorizontal: 12,
      paddingVertical: 5,
      borderWidth: 1,
      borderColor: white,
      borderRadius: 10,
      backgroundColor: white,
      boxShadow: '0 3px 6px rgba(0, 0, 0, 0.16)',
    },
    checkedBox: shaded,
    label: { ...textStyles.detail, color: primary },
    checkedLabel: { fontFamily: myfonts.Bold },
    describtion: { ...textStyles.detail, color: myColors.textDarkNew },
  }),
  market: StyleSheet.create({
    box: {
      ...marketBox,
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 16,
      paddingVertical: 8,
    },
    checkedBox: marketChosen,
    label: textStyles.text,
    checkedLabel: { color: blue },
    describtion: { ...textStyles.remark, flexShrink: 1 },
    checkedDescribtion: { color: blue },
  }),
};
