/*
 * Shows the address book and lets the customer pick the address to deliver to, edit or delete one,
 * or add another. Choosing runs inside the book's change wrapper: it first asks whether to move,
 * possibly through a question drawn under the list, and moves only on a truthy answer.
 */
import { View } from 'react-native';

import { ChooseLocationCartDarvo } from '../../components/buttons/ChooseLocationCartDarvo';
import { useGround } from '../../components/useGround';
import { useSelectedAddress } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { AddressBook } from '../../location/AddressBook';
import { moveTo } from '../../location/moveTo';
import type { Address } from '../../location/records';
import { useAddressBook } from '../../location/useAddressBook';
import { useCartQuestion } from '../../location/useCartQuestion';
import { AddressLocationCard } from './AddressLocationCard';

/** The address book in the market. */
export function SavedAddressesDarvo({
  navigation: { navigate },
}: ScreenProps<'SavedAddressesDarvo'>) {
  // Shared by the list and the handlers, so a change made from a card is reflected in its waiting
  // state.
  const book = useAddressBook();
  // May be undefined, in which case the optional chaining below leaves the cards with an id
  // unchecked.
  const inForce = useSelectedAddress();
  // The question has to be rendered by this page, or the customer could not answer it.
  const { askToMove, question } = useCartQuestion();

  /** The market has no other place to choose where it delivers. */
  const choose = (address: Address) =>
    book.change(async () => {
      const isMoving = await askToMove(address, undefined, () => book.makeDefault(address));
      if (isMoving) moveTo(address);
    });

  // The list is told that nothing is changing while a question is open, since the change is then
  // waiting for the customer. The cards still get the unmasked flag.
  return (
    <View style={useGround()}>
      <AddressBook
        showNoData
        book={{ ...book, isChanging: book.isChanging && !question }}
        renderAddress={(address) => (
          <AddressLocationCard
            enapleSwipe
            data={address}
            checked={address.id === inForce?.id}
            onPress={() => choose(address)}
            onEdite={() => navigate('AddNewAdderess', { addressObj: address })}
            onDelete={() => book.remove(address)}
            isWaiting={book.isChanging}
          />
        )}
        button={
          <ChooseLocationCartDarvo
            width="100%"
            iconSvgName="Location"
            title={strings('Add a new location')}
            onPress={() => navigate('AddNewAdderess')}
          />
        }
      />
      {question}
    </View>
  );
}
