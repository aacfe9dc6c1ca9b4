/*
 * Registers the component of each sheet id when the module is imported, which has to happen before
 * a sheet is opened by its id. Each component is wrapped in a Boundary, so a sheet that fails to
 * draw is replaced by SheetFailed under the same id, with a way to retry.
 */
import type { ComponentType } from 'react';
import { registerSheet } from 'react-native-actions-sheet';

import { AskPhone } from '../../auth/AskPhone';
import { CodeChannelsSheet } from '../../auth/CodeChannelsSheet';
import { DateTimePicker } from '../../cart/delivery/DateTimePicker';
import { DeliveryPoints } from '../../cart/delivery/DeliveryPoints';
import { SlaughterDayPicker } from '../../cart/delivery/SlaughterDayPicker';
import { DepartmentsSheet } from '../../catalogue/DepartmentsSheet';
import { Boundary } from '../../components/Boundary';
import type { SheetId, SheetProps } from '../../core/routing/sheets';
import { DifferentCountry } from '../../location/DifferentCountry';
import { DifferentCountryError } from '../../location/DifferentCountryError';
import { ChaooseCategoryModal } from '../../market/ChaooseCategoryModal';
import { MarketDeleteReason } from '../../market/MarketDeleteReason';
import { RateOrderSheet } from '../../orders/RateOrderSheet';
import { AddedToCartSheet } from '../../product/AddedToCartSheet';
import { Menu } from './Menu';
import { SheetFailed } from './SheetFailed';

/**
 * No id is optional here, so a new SheetId doesn't compile until it has a component.
 */
type SheetRegistry = { [Id in SheetId]: ComponentType<SheetProps<Id>> };

const SheetRegistry: SheetRegistry = {
  'menu-sheet': Menu,
  'code-channels-sheet': CodeChannelsSheet,
  'ask-phone-number': AskPhone,
  'rate-order-sheet': RateOrderSheet,
  'different-country': DifferentCountry,
  'different-country-error': DifferentCountryError,
  'market-delete-reason': MarketDeleteReason,
  'ad-category': ChaooseCategoryModal,
  'departments-list': DepartmentsSheet,
  'added-to-cart': AddedToCartSheet,
  'date-time-picker': DateTimePicker,
  'slaughter-day-picker': SlaughterDayPicker,
  'delivery-points': DeliveryPoints,
};

/**
 * Object.entries forgets which props belong to which id. The table above has already checked each
 * pair, so the loop may treat them alike.
 */
type AnySheet = ComponentType<SheetProps<SheetId>>;

for (const [id, Sheet] of Object.entries(SheetRegistry) as [SheetId, AnySheet][]) {
  // The wrapper is made once for each id, outside any render. A new function on every render would
  // be a new component type to React, and the sheet would lose its state.
  registerSheet(id, (props: SheetProps<SheetId>) => (
    <Boundary subject={props.payload} failed={(retry) => <SheetFailed id={id} onRetry={retry} />}>
      <Sheet {...props} />
    </Boundary>
  ));
}
