import type { Department } from '../catalogue/records';
import type { Point } from '../platform/Map';
import type { Address, Country, Emirate, Region } from './records';

/** What the map leaves open about a point. */
interface PlaceQuestion {
  /** The order being paid stays with its area. */
  forCheckout?: boolean;
  /** Called once the pickers have closed themselves. */
  onChosen: (emirate: Emirate, area: Region) => void;
}

interface AddressFormOptions {
  /** The address to change; without it a new one is added. */
  addressObj?: Address;
  isGiftAddress?: boolean;
  type?: 'Checkout';
  /** The map has already been shown on the way. */
  from?: 'ChangeDelivery';
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The check of the delivery address, on the way from sign-in to the home. */
      DrawerNavigation: undefined;
      ChooseCountry: undefined;
      ChooseArea: { emirate: Partial<Emirate>; onSelectArea: (area: Region) => void };
      ChooseMapLocation:
        { nextPage?: 'TabNavigation'; from?: 'ChangeDelivery'; enableBack?: boolean } | undefined;
      GetLoactionFromMap:
        | {
            defaultRegion?: Point;
            type?: 'Checkout';
            readonly?: boolean;
            onSave?: (point: Point, address: string) => void;
          }
        | undefined;
      ChooseEmiraAfterMap: PlaceQuestion & { choosenCountry: Country };
      ChooseAreaAfterMap: PlaceQuestion & { emirate: Emirate; areas?: Region[] };
      AddressChoose: undefined;
      AddNewAdderess: AddressFormOptions | undefined;
      ChangeDelivery: { from?: 'home' } | undefined;
      SavedAddresses: { type?: 'Checkout'; department?: Department } | undefined;
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'different-country': { payload: undefined; returnValue: 'logout' | 'changeLocation' };
    'different-country-error': { payload: undefined; returnValue: 'changeLocation' };
  }
}
