/*
 * Registers sheet components with react-native-actions-sheet under their ids as soon as the module
 * is imported.
 */
import type { ComponentType } from 'react';
import { registerSheet } from 'react-native-actions-sheet';

import type { SheetId, SheetProps } from '../../core/sheets';
import { AskPhone } from './AskPhone';
import { CodeChannels } from './CodeChannels';
import { DifferentCountry } from './DifferentCountry';
import { DifferentCountryError } from './DifferentCountryError';
import { MarketDeleteReason } from './MarketDeleteReason';
import { Menu } from './Menu';
import { RateOrderSheet } from './RateOrderSheet';

/**
 * Ties each id to a component that takes the props of that very id. An id may be left out.
 */
type SheetRegistry = { [Id in SheetId]?: ComponentType<SheetProps<Id>> };

/** Still to come: "departments-list", "added-to-cart" and the three sheets of the cart. */
const SheetRegistry: SheetRegistry = {
  'menu-sheet': Menu,
  'code-channels-sheet': CodeChannels,
  'ask-phone-number': AskPhone,
  'rate-order-sheet': RateOrderSheet,
  'different-country': DifferentCountry,
  'different-country-error': DifferentCountryError,
  'market-delete-reason': MarketDeleteReason,
};

// A sheet can be shown by its id only once this has run, so the import has to come before the
// first opening.
for (const [id, Sheet] of Object.entries(SheetRegistry)) registerSheet(id, Sheet);
