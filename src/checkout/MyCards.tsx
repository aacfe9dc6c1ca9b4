/*
 * Loads the saved cards, and loads them again on return to the screen. Each card asks before it is
 * deleted and keeps its own question and progress. Once the deletion reports back, the list drops
 * the card by its id without another load.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { asList } from '../components/lists/asList';
import { ItemList } from '../components/lists/ItemList';
import { DeleteCartItem } from '../components/modals/DeleteCartItem';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { useBusy } from '../core/requests/useBusy';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { deleteCard, getCards } from './cardRequests';
import type { SavedCard } from './records';
import { VisaCardItem } from './VisaCardItem';

/** The bank cards that the server keeps for the next payment. */
export function MyCards() {
  const cards = useAnswer(getCards);
  useOnReturn(cards.reload);
  useTitle(strings('My Bank Cards'));

  // Changes the loaded list in place of a reload. It must only run after the server has agreed,
  // which is why it is handed on as a callback.
  const leaveOut = (id: number) => cards.update((all) => all.filter((card) => card.id !== id));

  return (
    <View style={defultStyles.container}>
      <ItemList
        {...asList(cards)}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <Card item={item} onDeleted={() => leaveOut(item.id)} />}
        mainViewStyle={styles.list}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

/**
 * A component of its own, so that one card's question or deletion doesn't show on the others. The
 * list's key is the card's id, which keeps this state with its card when another one goes.
 */
function Card({ item, onDeleted }: { item: SavedCard; onDeleted: () => void }) {
  const [isAsking, setIsAsking] = useState(false);
  // The callback goes into the request itself, so closing the question alone never removes a card.
  const [remove, isDeleting] = useBusy(() => deleteCard(item.id, onDeleted));

  return (
    <>
      <VisaCardItem item={item} isDeleting={isDeleting} onDelete={() => setIsAsking(true)} />
      <DeleteCartItem
        isVisible={isAsking}
        fulltitle={strings('Are you sure you want to delete this bank card?')}
        notitle={strings('Cancel')}
        onPressClose={() => setIsAsking(false)}
        yestitle={strings('Delete')}
        onPressYes={() => {
          // Closed before the request starts, so a refusal leaves no question open; the progress
          // shows on the card.
          setIsAsking(false);
          remove();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  cards: { gap: 10, paddingTop: 13, paddingHorizontal: 16, paddingBottom: 24 },
});
