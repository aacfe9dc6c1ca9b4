/*
 * Checks when saving the profile leads on to the page that asks for a code. Each row starts from a
 * known customer, makes one change through the form, saves, and counts the navigations.
 */
import { act } from '@testing-library/react';

import type { UserRecord } from '../../auth/records';
import { AppSettings } from '../../core/AppSettings';
import { showHook } from '../../showInTest';
import { updateProfile } from '../accountRequests';
import { useProfileForm } from './useProfileForm';

// Answers true, because save stops at once on a falsy answer and would never reach the question.
jest.mock('../accountRequests', () => ({ updateProfile: jest.fn(async () => true) }));

type Form = ReturnType<typeof useProfileForm>;

const rename = (form: Form) => form.firstName.onChangeText('Salman');
const emirati: Partial<UserRecord> = { mobile: '501234567', country_code: '971' };

// The row with a leading zero writes the known number in another way, which must not count as new.
// A changed calling code does, even with the same digits: 971 becomes 966.
test.each<[what: string, known: Partial<UserRecord>, change: (form: Form) => void, asked: boolean]>(
  [
    ['a name', emirati, rename, false],
    ['a name beside no number', {}, rename, false],
    ['a name beside a number with a zero', { ...emirati, mobile: '0501234567' }, rename, false],
    ['a number', emirati, ({ phone }) => phone.onChangeText('507654321'), true],
    ['its code', emirati, ({ phone }) => phone.onChangeCallingCode(['966'], 'SA'), true],
    ['a first number', {}, ({ phone }) => phone.onChangeText('501234567'), true],
  ],
)('whoever changes %s is asked for a code only if the number is new', async (...row) => {
  const [, known, change, asked] = row;
  // Without this no row could be asked for a code.
  AppSettings.setAllowOTP(true);
  const { result, navigation } = showHook(useProfileForm, { customer: { id: 1, ...known } });
  act(() => change(result.current));
  // Reads result.current again, since the earlier save still holds the values from before the
  // change.
  await act(async () => result.current.save());
  expect(updateProfile).toHaveBeenCalled();
  expect(navigation.navigate).toHaveBeenCalledTimes(asked ? 1 : 0);
});
