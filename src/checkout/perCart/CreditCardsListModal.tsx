/*
 * Adds a list of saved cards and a button for a new one to SaveCreditCardModal, which holds the
 * answer about saving and hands it to the function rendered inside it. The chosen card is kept
 * here as an id and looked up again on each render. Both ways to finish end in completeOrder: the
 * panel's own passes the chosen card, the extra button passes none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { barStyles } from '../../components/choices/barStyles';
import { RadioRing } from '../../components/choices/RadioRing';
import { IconOrPicture } from '../../components/IconOrPicture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { useWhiteBox } from '../../components/whiteBox';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { useMyColors } from '../../core/theme/Theme';
import type { SavedCard } from '../records';
import { SaveCreditCardModal, type CardPanelProps } from './SaveCreditCardModal';

/**
 * The remaining panel props go through to SaveCreditCardModal untouched; completeOrder is replaced
 * on the way, because the panel reports just the answer about saving.
 */
interface CreditCardsListModalProps extends CardPanelProps {
  /**
   * When this is empty the radio group is left out and the button for a new card remains.
   */
  cardsData: SavedCard[];
  /** Without a card the order is paid with a new one. */
  completeOrder?: (card: SavedCard | undefined, saveCard: boolean) => void;
}

/** Asks with which card an order is to be paid. */
export function CreditCardsListModal({
  cardsData,
  completeOrder,
  ...panel
}: CreditCardsListModalProps) {
  const { textColorInWhiteBG: accent } = useMyColors();
  const box = useWhiteBox();
  // Held above the panel, so hiding the panel does not lose it. The id is not cleared when its
  // card disappears: with 6 chosen and only card 5 left the lookup finds nothing, and card 6 would
  // be chosen again if it came back.
  const [chosenId, setChosenId] = useState<number>();
  // It may be gone by now.
  const chosen = cardsData.find(({ id }) => id === chosenId);

  return (
    <SaveCreditCardModal {...panel} completeOrder={(saveCard) => completeOrder?.(chosen, saveCard)}>
      {(saveCard) => (
        <>
          {cardsData.length > 0 && (
            <View role="radiogroup" style={styles.cards}>
              {cardsData.map((option) => {
                const { id, card, type, imageUri } = option;
                // Comparing the objects is enough, as the chosen one was found in this same array.
                const isChosen = option === chosen;
                return (
                  <Touchable
                    key={id}
                    role="radio"
                    aria-checked={isChosen}
                    onPress={() => setChosenId(id)}
                    style={[barStyles.bar, box, isChosen && { borderColor: accent }]}
                  >
                    <RadioRing checked={isChosen} />
                    <IconOrPicture
                      iconSvgName={type === 'Credit' ? 'Visa' : undefined}
                      color={accent}
                      imageUri={imageUri}
                      size={32}
                    />
                    <Text style={[styles.number, isChosen && { color: accent }]}>
                      {joinParts([card])}
                    </Text>
                  </Touchable>
                );
              })}
            </View>
          )}
          <CustomButtonDarvo
            opionalButton
            title={strings('Add a new card')}
            color={accent}
            onPress={() => completeOrder?.(undefined, saveCard)}
            style={[styles.add, { borderColor: accent }]}
          />
        </>
      )}
    </SaveCreditCardModal>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
  number: { ...textStyles.text, flex: 1 },
  add: { alignSelf: 'stretch', width: 'auto' },
});
