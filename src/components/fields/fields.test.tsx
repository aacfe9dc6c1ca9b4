/*
 * Checks the fields as a customer meets them: by role, label, hint and visible text, with what
 * they report caught by mocks. `onChangeText` is one mock for the whole file, emptied before each
 * test. The rendered fields get a fixed `value` that the mock never updates, so each typed text
 * counts as a change from that value. Requests for the calling codes are answered by a spy on
 * `ApiClient.get`.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { AppSettings } from '../../core/AppSettings';
import { ApiClient } from '../../core/requests/ApiClient';
import { CustomInput } from './CustomInput';
import { CustomInputDarvo } from './CustomInputDarvo';
import { CustomInputMarket } from './CustomInputMarket';
import { ShadowPhoneInput } from './ShadowPhoneInput';

const onChangeText = jest.fn();
beforeEach(() => onChangeText.mockClear());

/**
 * Replaces the whole text at once, as a paste does. It needs exactly one textbox on the screen,
 * and a password input has no such role.
 */
const type = (text: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });

// Zeros go only from the very beginning: those after a "+" or within the number stay, and a text
// of nothing but zeros becomes empty.
test.each([
  ['0501', '501'],
  ['007', '7'],
  ['000', ''],
  ['00971501', '971501'],
  ['+0971', '+0971'],
  ['1001', '1001'],
])('a phone field hands on %s as %s', (typed, handedOn) => {
  // The value has to differ from every typed text, since React reports no change to what the input
  // already holds.
  render(<ShadowPhoneInput value="x" onChangeText={onChangeText} />);
  type(typed);
  expect(onChangeText).toHaveBeenCalledWith(handedOn);
});

test.each([
  ['meat section', CustomInputDarvo],
  ['market', CustomInputMarket],
])('a pasted phone number keeps its "+" in the %s', (_section, PhoneField) => {
  // The number pad alone would strip the "+" and the spaces, so this shows that the phone rule
  // comes before that of the keyboard.
  render(<PhoneField value="" phoneInput keyboardType="number-pad" onChangeText={onChangeText} />);
  type('+971 50 123 4567');
  expect(onChangeText).toHaveBeenCalledWith('+971 50 123 4567');
});

test('a number keeps its decimals while it is changed, and takes no letters', () => {
  render(<CustomInputMarket value="12.5" keyboardType="number-pad" onChangeText={onChangeText} />);
  // The Arabic zero becomes a Latin one, the point stays and the letter goes.
  type('12.5٠x');
  expect(onChangeText).toHaveBeenCalledWith('12.50');
});

// A missing type counts as "Normal", and one without a mark of its own, like "Mandatory", also
// gets the star.
test.each([
  [undefined, 'Name *'],
  ['Mandatory', 'Name *'],
  ['Optional', 'Name ( optional )'],
])('inputType %s marks the hint as %s', (inputType, hint) => {
  render(<CustomInput placeholder="Name" inputType={inputType} />);
  // This is the check itself: the query throws if no field has the hint.
  screen.getByPlaceholderText(hint);
});

test('a read-only field with onPress is a button that says what it holds', () => {
  const onPress = jest.fn();
  render(
    <CustomInputDarvo placeholder="Country" value="Oman" editable={false} onPress={onPress} />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Country, Oman' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a password shows only while it is asked for', () => {
  render(<CustomInputDarvo placeholder="Password" value="secret" secureInput />);
  // Found by its hint and held on to, so the same element has to change its type, not be replaced
  // by another.
  const field = screen.getByPlaceholderText('Password');
  expect(field).toHaveProperty('type', 'password');
  fireEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(field).toHaveProperty('type', 'text');
  fireEvent.click(screen.getByRole('button', { name: 'Hide password' }));
  expect(field).toHaveProperty('type', 'password');
});

test('a value with a unit reports both, also when another unit is chosen', async () => {
  const units = [
    { id: 1, name: 'kg' },
    { id: 2, name: 'g' },
  ];
  render(
    <CustomInputMarket
      headerTitle="Weight"
      value="5"
      units
      unitsValues={units}
      onChangeText={onChangeText}
    />,
  );
  type('6');
  expect(onChangeText).toHaveBeenLastCalledWith({ val: '6', unit: 1 });
  fireEvent.click(screen.getByRole('button', { name: 'Weight, kg' }));
  fireEvent.click(await screen.findByRole('radio', { name: 'g' }));
  // Still "5" although "6" was typed, because the unit is reported with the `value` prop, which
  // nobody changed.
  expect(onChangeText).toHaveBeenLastCalledWith({ val: '5', unit: 2 });
  type('7');
  // The chosen unit stays for the texts that follow.
  expect(onChangeText).toHaveBeenLastCalledWith({ val: '7', unit: 2 });
});

test('saved numbers are offered by what is typed, whatever zeros it begins with', () => {
  const number = (mobile: string) => ({ mobile, calling_code: '971', country_code: 'AE' });
  const numbers = [number('501234567'), number('562205000'), number('567000000')];
  const onPressAutoComplete = jest.fn();
  render(
    <CustomInputMarket
      value=""
      phoneInput
      autoCompelete
      autoCompeleteData={numbers}
      onChangeText={onChangeText}
      onPressAutoComplete={onPressAutoComplete}
    />,
  );
  fireEvent.focus(screen.getByRole('textbox'));
  // The focus alone offers all the numbers, before anything is typed.
  expect(screen.getAllByText(/\+971/)).toHaveLength(3);
  // Searched as "562", which only the second number contains.
  type('0562');
  expect(onChangeText).toHaveBeenLastCalledWith('562');
  expect(screen.getAllByText(/\+971/)).toHaveLength(1);
  // The row has two spaces after the code, which the query collapses to one before it compares.
  fireEvent.click(screen.getByText('+971 562205000'));
  expect(onPressAutoComplete).toHaveBeenCalledWith(numbers[1]);
  expect(screen.queryByText(/\+971/)).toBeNull();
});

describe('the calling code', () => {
  const countries = [
    { id: 1, code: 'OM', phone_code: '968', name_en: 'Oman', name_ar: 'عمان' },
    { id: 2, code: 'KM', phone_code: '269', name_en: 'Comoros', name_ar: 'جزر القمر' },
    { id: 3, code: 'SA', phone_code: '966', name_en: 'Saudi Arabia', name_ar: 'السعودية' },
  ];
  const get = jest.spyOn(ApiClient, 'get');
  // Drops the answers and calls of the test before, so that the count of requests below is that of
  // one test.
  beforeEach(() => get.mockReset());

  const label = (code: string) =>
    screen.getByRole('button', { name: `Select Country Code, ${code}` });
  // Whole texts are compared, and the result has the order of `countries`, not that of the screen.
  const names = () =>
    countries.map(({ name_en }) => name_en).filter((name) => screen.queryByText(name));

  test('is chosen from a list that is asked for once, and again after a failure', async () => {
    get.mockResolvedValueOnce({ error: { message: 'no answer' } });
    get.mockResolvedValue({ status: 200, data: { data: countries } });
    const chosen: unknown[] = [];
    render(
      <CustomInputDarvo
        phoneInput
        onChangeCallingCode={(...code) => chosen.push(code)}
        setCountryCode={(letters) => chosen.push(letters)}
      />,
    );
    // Drawing the field asks for nothing; opening the list does.
    expect(get).not.toHaveBeenCalled();
    fireEvent.click(label('971'));
    await screen.findByText('network error');
    fireEvent.click(screen.getByRole('button', { name: 'Close' }));

    fireEvent.click(label('971'));
    await screen.findByText('Oman');
    const search = screen.getByPlaceholderText('Search');
    fireEvent.change(search, { target: { value: 'o' } });
    // "Saudi Arabia" has no "o", so a single letter doesn't narrow the list yet.
    expect(names()).toHaveLength(3);
    fireEvent.change(search, { target: { value: 'OM' } });
    expect(names()).toEqual(['Oman', 'Comoros']);
    // Not a valid regular expression, so it has to be searched as plain text.
    fireEvent.change(search, { target: { value: '(+' } });
    expect(names()).toEqual([]);
    fireEvent.change(search, { target: { value: '' } });
    fireEvent.click(screen.getByText('Oman'));
    // `onChangeCallingCode` comes first, with the code in an array and the letters, then
    // `setCountryCode` with the letters.
    expect(chosen).toEqual([[['968'], 'OM'], 'OM']);

    fireEvent.click(label('968'));
    expect(names()).toHaveLength(3);
    // The failed request and the one that succeeded: the third opening uses the list it has.
    expect(get).toHaveBeenCalledTimes(2);
  });

  // These ids are not those of `countries` above, where 2 is Comoros with 269. Here 2 starts with
  // 966, and both 0 and 3 with 971.
  test.each([
    [0, '971'],
    [1, '968'],
    [2, '966'],
    [3, '971'],
  ])('starts from the country %i as %s', (id, code) => {
    AppSettings.setCountry({ id, name: '' });
    render(<ShadowPhoneInput />);
    label(code);
  });
});
