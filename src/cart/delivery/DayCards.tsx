import { strings } from '../../core/localisation/Localization';
import { screenWidth } from '../../core/theme/sizing';
import type { DayOrDate } from '../records';
import { CardGrid } from './CardGrid';
import { DateTimeTile } from './DateTimeTile';
import { dayLabel } from './deliveryDays';

/** Two fill the sheet between its margins. */
const half = (screenWidth - 40) / 2;

interface DayCardsProps<Day> {
  /** What the day is for, for a screen reader. */
  label: string;
  days: readonly Day[];
  chosen?: Day;
  rows?: 1 | 2;
  onChoose: (day: Day) => void;
}

/** Days counted from the order, or dates, of which one is chosen. */
export const DayCards = <Day extends DayOrDate>({
  label,
  days,
  chosen,
  rows = 1,
  onChoose,
}: DayCardsProps<Day>) => (
  <CardGrid label={label} rows={rows}>
    {days.map((day) => {
      const name = dayLabel(day);
      return (
        <DateTimeTile
          key={day}
          look="card"
          {...(typeof day === 'string'
            ? { title: name, describtion: day }
            : { describtion: name, spokenName: name || `${strings('Day')} ${day}` })}
          checked={day === chosen}
          onPress={() => onChoose(day)}
          style={{ minWidth: rows === 1 ? 100 : half }}
        />
      );
    })}
  </CardGrid>
);
