import ChevronDown from 'lucide-react-native/icons/chevron-down';
import type { StyleProp, ViewStyle } from 'react-native';

import { timeText } from '../../core/localisation/slotText';
import { myColors } from '../../core/theme/Theme';
import { DateTimeTile } from './DateTimeTile';
import { dayLabel } from './deliveryDays';

interface DateAndTimeShadowCardProps {
  /** A "date" shows its weekday, a "time" its hours, and anything else what it is called. */
  type?: string;
  title?: string;
  describtion?: string;
  checked?: boolean;
  onPress?: () => void;
}

interface DateAndTimeCardProps extends DateAndTimeShadowCardProps {
  /** Rounder corners. */
  timeCard?: boolean;
  showDropDown?: boolean;
  style?: StyleProp<ViewStyle>;
}

const labelOf = (type: string, title: string) => {
  if (type === 'date') return dayLabel(title);
  return type === 'time' ? timeText(title) : title;
};

/** A date or times in one line. */
export const DateAndTimeCard = ({
  type = 'time',
  title = '',
  timeCard = false,
  showDropDown = false,
  style,
  ...card
}: DateAndTimeCardProps) => (
  <DateTimeTile
    {...card}
    look="row"
    label={labelOf(type, title)}
    end={
      showDropDown && (
        <ChevronDown size={25} color={myColors.black} style={{ marginStart: 'auto' }} />
      )
    }
    style={[timeCard && { borderRadius: 15 }, style]}
  />
);

/** The same in two lines, with a shadow. */
export const DateAndTimeShadowCard = ({
  type = 'time',
  title = '',
  ...card
}: DateAndTimeShadowCardProps) => (
  <DateTimeTile {...card} look="shadow" label={labelOf(type, title)} />
);
