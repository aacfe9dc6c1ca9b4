import type { Cart } from '../../cart/records';
import type { PickedPicture } from '../../platform/pictures';
import { sliceReducer } from './sliceReducer';

/** The gift card being written for an order. */
export interface GiftCardState {
  /** The ids of the carts that it goes with, and whose they are: see cart/carts.ts. */
  carts?: number[];
  owner?: string;
  /** Those for gifts of other servers, each until its own order is placed. */
  parked?: GiftCardState[];
  /** Who gets the gift. */
  addressRecipientName?: string;
  /** What the card calls them, if it is something else. */
  recipientName: string;
  messageSubject: string;
  message: string;
  yourName: string;
  /** A video link. */
  video: string;
  /** Whether the card shows the sender's profile picture. */
  enableProfileImg: boolean;
  addImageToCard: boolean;
  images: PickedPicture[];
}

export interface GiftCardPayloads {
  /** Fields that `data` lacks stay as they are. */
  RESTORE_GIFT_CARD_DATA: { data: Partial<GiftCardState> };
  CLEAR_GIFT_CARD_DATA: object;
  UPDATE_RECEIPIENT_NAME: { data: string };
  UPDATE_MESSAGE_SUBJECT: { data: string };
  UPDATE_MESSAGE: { data: string };
  UPDATE_YOUR_NAME: { data: string };
  UPDATE_VIDEO: { data: string };
  UPDATE_IMAGES: { data: PickedPicture[] };
  ENABLE_PROFILE_IMG: { data: boolean };
  ADD_IMAGE_TO_CARD: { data: boolean };
  CART_DATA: { data: Cart[]; owner?: string };
  SIGN_OUT: object;
}

export const blankGiftCard: GiftCardState = {
  addressRecipientName: '',
  recipientName: '',
  messageSubject: '',
  message: '',
  yourName: '',
  video: '',
  enableProfileImg: true,
  addImageToCard: false,
  images: [],
};

/** All that are written, the last one first. */
export const giftCardsOf = ({ parked = [], ...last }: GiftCardState): GiftCardState[] => [
  last,
  ...parked,
];

export const giftCardReducer = sliceReducer<GiftCardState, GiftCardPayloads>(blankGiftCard, {
  RESTORE_GIFT_CARD_DATA: (card, { data }) => void Object.assign(card, data),
  CLEAR_GIFT_CARD_DATA: () => blankGiftCard,
  UPDATE_RECEIPIENT_NAME: (card, { data }) => void (card.recipientName = data),
  UPDATE_MESSAGE_SUBJECT: (card, { data }) => void (card.messageSubject = data),
  UPDATE_MESSAGE: (card, { data }) => void (card.message = data),
  UPDATE_YOUR_NAME: (card, { data }) => void (card.yourName = data),
  UPDATE_VIDEO: (card, { data }) => void (card.video = data),
  UPDATE_IMAGES: (card, { data }) => void (card.images = data),
  ENABLE_PROFILE_IMG: (card, { data }) => void (card.enableProfileImg = data),
  ADD_IMAGE_TO_CARD: (card, { data }) => void (card.addImageToCard = data),
  CART_DATA: (slice, { data, owner: told }) => {
    const cards = giftCardsOf(slice);
    const waiting = cards.filter(
      ({ owner, carts = [] }) =>
        !owner || owner !== told || data.some(({ id }) => carts.includes(id)),
    );
    if (waiting.length === cards.length) return undefined;
    const [last = blankGiftCard, ...parked] = waiting;
    return { ...last, parked };
  },
  SIGN_OUT: () => blankGiftCard,
});
