import ChevronDown from 'lucide-react-native/icons/chevron-down';

import { myColors } from '../../core/theme/Theme';
import { DateTimeTile, type DateTimeCardProps } from './DateTimeTile';

interface DateAndTimeCardProps extends DateTimeCardProps {
  /** Rounder corners. */
  timeCard?: boolean;
  showDropDown?: boolean;
}

/** A date or times in one line. */
export const DateAndTimeCard = ({
  timeCard = false,
  showDropDown = false,
  style,
  ...card
}: DateAndTimeCardProps) => (
  <DateTimeTile
    type="time"
    {...card}
    look="row"
    end={
      showDropDown && (
        <ChevronDown size={25} color={myColors.black} style={{ marginStart: 'auto' }} />
      )
    }
    style={[timeCard && { borderRadius: 15 }, style]}
  />
);

/** The same in two lines, with a shadow. */
export const DateAndTimeShadowCard = (card: Omit<DateTimeCardProps, 'style'>) => (
  <DateTimeTile type="time" {...card} look="shadow" />
);
