import { sendVerifyCode, verifyCode } from './authRequests';
import type { OwnNumber } from './routes';
import { useCodeEntry } from './useCodeEntry';

/** The code that confirms the customer's own number. */
export const useOwnNumberCode = (number: OwnNumber, confirmed: () => void) =>
  useCodeEntry({
    send: (channel, ...done) => sendVerifyCode({ ...number, channel }, ...done),
    check(code) {
      const { mobile, country_code } = number;
      const fields = { mobile, country_code, calling_code: country_code, code };
      return verifyCode(fields, confirmed);
    },
  });
