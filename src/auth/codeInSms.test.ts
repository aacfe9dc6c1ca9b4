import { codeInSms } from './codeInSms';

test.each([
  ['Your Kalvora code is: 4821. Keep it to yourself. FA+9qCX9VSu', '4821'],
  ['رمز كالفورا: 0042. لا تشاركه', '0042'],
  ['Code: 4821', '4821'],
  ['Your code is 4821.', ''],
  ['Your code is: . Sorry', ''],
  ['Timeout Error.', ''],
])('%s', (message, code) => expect(codeInSms(message)).toBe(code));
