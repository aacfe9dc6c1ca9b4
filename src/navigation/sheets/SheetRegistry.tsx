import type { ComponentType } from 'react';
import { registerSheet } from 'react-native-actions-sheet';

import { DateTimePicker } from '../../cart/delivery/DateTimePicker';
import { DeliveryPoints } from '../../cart/delivery/DeliveryPoints';
import { SlaughterDayPicker } from '../../cart/delivery/SlaughterDayPicker';
import { Boundary } from '../../components/Boundary';
import type { SheetId, SheetProps } from '../../core/sheets';
import { AddedToCartSheet } from './AddedToCartSheet';
import { AskPhone } from './AskPhone';
import { CodeChannels } from './CodeChannels';
import { DepartmentsSheet } from './DepartmentsSheet';
import { DifferentCountry } from './DifferentCountry';
import { DifferentCountryError } from './DifferentCountryError';
import { MarketDeleteReason } from './MarketDeleteReason';
import { Menu } from './Menu';
import { RateOrderSheet } from './RateOrderSheet';
import { SheetFailed } from './SheetFailed';

type SheetRegistry = { [Id in SheetId]: ComponentType<SheetProps<Id>> };

const SheetRegistry: SheetRegistry = {
  'menu-sheet': Menu,
  'code-channels-sheet': CodeChannels,
  'ask-phone-number': AskPhone,
  'rate-order-sheet': RateOrderSheet,
  'different-country': DifferentCountry,
  'different-country-error': DifferentCountryError,
  'market-delete-reason': MarketDeleteReason,
  'departments-list': DepartmentsSheet,
  'added-to-cart': AddedToCartSheet,
  'date-time-picker': DateTimePicker,
  'slaughter-day-picker': SlaughterDayPicker,
  'delivery-points': DeliveryPoints,
};

type AnySheet = ComponentType<SheetProps<SheetId>>;

for (const [id, Sheet] of Object.entries(SheetRegistry) as [SheetId, AnySheet][]) {
  registerSheet(id, (props: SheetProps<SheetId>) => (
    <Boundary subject={props.payload} failed={(retry) => <SheetFailed id={id} onRetry={retry} />}>
      <Sheet {...props} />
    </Boundary>
  ));
}
