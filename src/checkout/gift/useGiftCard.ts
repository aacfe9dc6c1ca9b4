import { useState } from 'react';

import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { strings } from '../../core/localisation/Localization';
import { showWarning } from '../../core/showWarning';
import type { GiftCardState } from '../../core/store/giftCardReducer';
import { webLink } from '../../core/webPages';
import { currentGiftCard, writeGiftCard } from './currentGiftCard';

/** The gift card of the next order while it is written. The order gets it only once it is kept. */
export function useGiftCard() {
  const [card, setCard] = useState<GiftCardState>(() => {
    const saved = currentGiftCard();
    // It is theirs until the customer writes another.
    return { ...saved, recipientName: saved.recipientName || nameOf(saved) };
  });
  const change = (fields: Partial<GiftCardState>) => setCard((held) => ({ ...held, ...fields }));

  const inOrder = useFieldOrder('recipientName', 'messageSubject', 'message', 'yourName', 'video');
  const field = (name: Parameters<typeof inOrder>[0]) => ({
    ...inOrder(name),
    value: card[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });

  /** Tells whether it could be kept. */
  const keep = () => {
    if (card.video.trim() && !webLink(card.video)) {
      showWarning(strings('Please enter a valid link'));
      return false;
    }
    // The name of who gets the gift may still be corrected before the order, also if it was typed here.
    // One that is deleted here doesn't come back.
    const addressRecipientName = card.recipientName && (nameOf(card) || card.recipientName);
    const ownName = card.recipientName === addressRecipientName ? '' : card.recipientName;
    writeGiftCard({ ...card, addressRecipientName, recipientName: ownName });
    return true;
  };

  return { card, change, field, keep };
}

const nameOf = ({ addressRecipientName = '' }: GiftCardState) => addressRecipientName.trim();
