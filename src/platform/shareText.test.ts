/*
 * Checks what sharing does in a browser while `navigator.share` is missing, left by the customer,
 * or refused. The clipboard and the messages are mocked, so only the calls to them count.
 */
import { showSuccess } from '../core/messages';
import { copyText } from './clipboard';
import { shareText } from './shareText';

jest.mock('../core/messages');
jest.mock('./clipboard');

const share = jest.fn();
/**
 * Being configurable lets the property be defined again; otherwise the second test couldn't
 * replace the first one's value.
 */
const offerSheet = (value?: typeof share) =>
  Object.defineProperty(navigator, 'share', { value, configurable: true });

test('a browser without a share sheet copies the text and says so', async () => {
  offerSheet(undefined);
  await shareText('a link');
  expect(copyText).toHaveBeenCalledWith('a link');
  expect(showSuccess).toHaveBeenCalledWith('Copied to the clipboard');
});

test('leaving the share sheet is no failure, a sheet that can’t open is one', async () => {
  offerSheet(share);
  // The error's name decides, not its message: `AbortError` resolves, while `NotAllowedError`
  // below is passed on.
  share.mockRejectedValueOnce(new DOMException('Left', 'AbortError'));
  await shareText('a link');
  share.mockRejectedValueOnce(new DOMException('Not here', 'NotAllowedError'));
  await expect(shareText('a link')).rejects.toThrow('Not here');
});
