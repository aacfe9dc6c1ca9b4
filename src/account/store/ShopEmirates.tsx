/*
 * Lists the emirates for a merchant to tick and hands the ticked ones to the registration form.
 * The choice lives in local state, and an effect copies it into the session of the app's store,
 * where `StoreRegister` reads it as `selectedShopAreas`. The button therefore just goes back, with
 * nothing left to save.
 */
import { useEffect, useState } from 'react';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { withSwitched } from '../../components/choices/withSwitched';
import { Loaded } from '../../components/lists/Loaded';
import { useCountry } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { dispatch } from '../../core/store/appStore';
import { SessionActionTypes } from '../../core/store/SessionActionTypes';
import { getEmirates } from '../../location/locationRequests';
import type { Emirate } from '../../location/records';
import { RegionCard } from '../../location/RegionCard';
import { AccountPage } from '../AccountPage';

/** Chooses the emirates that a new store delivers to, each time anew. */
export function ShopEmirates({ navigation }: ScreenProps<'ShopEmirates'>) {
  const emirates = useAnswer(getEmirates, useCountry());
  // Begins empty and not with the stored choice. As the effect below also runs on mount, opening
  // this screen already clears what was chosen before.
  const [chosen, setChosen] = useState<Emirate[]>([]);
  useTitle(strings('Select territory'));

  // The form gets each choice at once, so every way back is the same.
  useEffect(() => {
    // Runs whenever `chosen` is another array, compared by identity. Ticking two emirates one
    // after the other sends lists of 0, 1 and 2 entries.
    dispatch({ type: SessionActionTypes.UPDATE_SELECTED_SHOP_AREAS, data: chosen });
  }, [chosen]);

  return (
    <AccountPage>
      <Loaded answer={emirates}>
        {(all) =>
          all.map((emirate) => (
            <RegionCard
              key={emirate.id}
              title={emirate.name}
              checked={chosen.some(({ id }) => id === emirate.id)}
              onPress={() => setChosen(withSwitched(chosen, emirate))}
            />
          ))
        }
      </Loaded>
      <PrimaryButton title={strings('done')} onPress={() => navigation.goBack()} />
    </AccountPage>
  );
}
