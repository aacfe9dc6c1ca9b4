import type { Options } from '../core/requests/ApiClient';
import { sendVerifyCode, verifyCode } from './authRequests';
import type { OwnNumber } from './routes';
import { useCodeEntry } from './useCodeEntry';

/**
 * The code that confirms the customer's own number. The options say where, if not at the server in force.
 */
export const useOwnNumberCode = (
  { sms_otp, whatsapp_otp, ...number }: OwnNumber,
  confirmed: () => void,
  options?: Options,
) =>
  useCodeEntry({
    send(channel, ...done) {
      // A flag is 1 or missing.
      const flags = {
        sms_otp: sms_otp ? 1 : undefined,
        whatsapp_otp: whatsapp_otp ? 1 : undefined,
      };
      return sendVerifyCode({ ...number, ...flags, channel }, options, ...done);
    },
    check(code) {
      const { mobile, country_code } = number;
      const fields = { mobile, country_code, calling_code: country_code, code };
      return verifyCode(fields, options, confirmed);
    },
  });
