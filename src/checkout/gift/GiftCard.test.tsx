import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { ScreenProps } from '../../core/routes';
import { store } from '../../core/store/appStore';
import { orderBody, type OrderChoices } from '../orderBody';
import { GiftCard } from './GiftCard';

const mockNavigation = { navigate: jest.fn(), setOptions: jest.fn(), goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function open(recipientName: string) {
  const props = { navigation: mockNavigation, route: { params: { recipientName } } } as unknown;
  return render(
    <SafeAreaProvider initialMetrics={metrics}>
      <GiftCard {...(props as ScreenProps<'GiftCard'>)} />
    </SafeAreaProvider>,
  );
}
const type = (field: RegExp, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(field), { target: { value } });
const goOn = () => fireEvent.click(screen.getByRole('button', { name: 'Continue' }));

/** The card of an order for somebody of that name. */
const sticker = (recipientName: string) => {
  const choices = { cartDelivery: {}, codes: [] } as unknown as OrderChoices;
  const { giftCard } = store.getState();
  const details = { department: { id: 168 }, notes: '', recipientName, giftCard };
  return orderBody([], choices, details).gift_sticker;
};

test('only "Continue" keeps the card, and its other choices stay as they were', () => {
  const data = { message: 'Eid Mubarak', enableProfileImg: false };
  store.dispatch({ type: 'RESTORE_GIFT_CARD_DATA', data });

  const { unmount } = open('');
  type(/^Message Subject/, 'Given up');
  unmount();
  expect(store.getState().giftCard.messageSubject).toBe('');

  open('');
  type(/^Message Subject/, 'Greetings');
  type(/link to the video/, 'javascript:alert(1)');
  goOn();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  type(/link to the video/, 'videos.example/eid');
  goOn();
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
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
  expect(sticker('Mariam')).toMatchObject({ receive_name: 'Mariam' });
  unmount();

  open('Mariam');
  type(/^Gift recipient's name/, 'Dear aunt');
  goOn();
  expect(sticker('Mariam')).toMatchObject({ receive_name: 'Dear aunt' });
});
