/*
 * Follows a gift card from the form to the body of an order. A test seeds the stored card, opens
 * the screen, types, presses "Continue", and then looks at the store or at the sticker that
 * orderBody makes of it. The recipient's name gets the closest look, since it can be typed both
 * with the address and on the card.
 */
import { fireEvent, screen } from '@testing-library/react';

import { store } from '../../core/store/appStore';
import { showScreen } from '../../showInTest';
import { orderBody, type OrderChoices } from '../orderBody';
import { writeGiftCard } from './currentGiftCard';
import { Gift } from './Gift';
import { GiftCard } from './GiftCard';

/** Opens it for a gift to somebody of that name. */
function open(addressRecipientName: string) {
  // Has to come before the screen is shown, which starts from the stored card. Fields that aren't
  // named here keep their values.
  writeGiftCard({ addressRecipientName });
  return showScreen(GiftCard);
}
const type = (field: RegExp, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(field), { target: { value } });
const goOn = () => fireEvent.click(screen.getByRole('button', { name: 'Continue' }));

/** The card of an order for somebody of that name. */
const sticker = (recipientName: string) => {
  // Holds just what orderBody needs to get as far as the sticker, hence the cast.
  const choices = { cartDelivery: {}, codes: [] } as unknown as OrderChoices;
  const { giftCard } = store.getState();
  const details = { department: { id: 168 }, notes: '', recipientName, giftCard };
  return orderBody([{ id: 5, details: [] }], choices, details).gift_sticker;
};

test('only "Continue" keeps the card, and its other choices stay as they were', () => {
  // Neither field is touched on the screen below, so both must turn up unchanged in the sticker:
  // the message as its description, the switch as a 0.
  const data = { message: 'Eid Mubarak', enableProfileImg: false };
  store.dispatch({ type: 'RESTORE_GIFT_CARD_DATA', data });

  const { unmount } = open('');
  type(/^Message Subject/, 'Given up');
  // Leaves without "Continue", so the subject that was typed must be gone with the screen.
  unmount();
  expect(store.getState().giftCard.messageSubject).toBe('');

  const { navigation } = open('');
  type(/^Message Subject/, 'Greetings');
  type(/link to the video/, 'javascript:alert(1)');
  goOn();
  // A link that can't be opened as a web page holds the customer on the form. The next one lacks
  // its scheme, and is accepted and completed with https.
  expect(navigation.goBack).not.toHaveBeenCalled();
  type(/link to the video/, 'videos.example/eid');
  goOn();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(sticker('')).toMatchObject({
    title: 'Greetings',
    description: 'Eid Mubarak',
    show_owner_image: 0,
    video_link: 'https://videos.example/eid',
  });
});

test('the recipient’s name is typed once, and the card can still call them something else', () => {
  const { unmount } = open('Maryam');
  goOn();
  // The card was kept with the name left as it was, so it follows the name on the order, even
  // though that is now spelt differently.
  expect(sticker('Mariam')).toMatchObject({ receive_name: 'Mariam' });
  unmount();

  open('Mariam');
  type(/^Gift recipient's name/, 'Dear aunt');
  goOn();
  // Here the name was changed on the card itself, and that one wins over the name on the order.
  expect(sticker('Mariam')).toMatchObject({ receive_name: 'Dear aunt' });
});

test('a name that is deleted on the card doesn’t come back', () => {
  open('Mariam');
  type(/^Gift recipient's name/, '');
  goOn();
  // Both names have to be emptied. If the one from the address stayed, it could fill the card
  // again.
  expect(store.getState().giftCard).toMatchObject({ recipientName: '', addressRecipientName: '' });
});

test('a name that was typed on the card first is corrected on both', () => {
  // Starts without any name, so that the one typed below reaches the address from the card and not
  // the other way round.
  store.dispatch({ type: 'CLEAR_GIFT_CARD_DATA' });
  const { unmount } = open('');
  type(/^Gift recipient's name/, 'Maryam');
  goOn();
  unmount();

  showScreen(Gift, { params: { seletctedDepartmentcartItems: [], department: { id: 168 } } });
  expect(screen.getByDisplayValue('Maryam')).toBeTruthy();
  type(/^Recipient's name/, 'Mariam');
  expect(screen.getByDisplayValue('Mariam')).toBeTruthy();
  // The correction was made on the gift screen, yet the card follows, because its name had not
  // been made a different one.
  expect(sticker('Mariam')).toMatchObject({ receive_name: 'Mariam' });
});
