import type { CodeChannelFlags } from './codeChannels';
import type { UserRecord } from './records';

/** The customer's number, and how it can get its codes. */
export interface OwnNumber extends CodeChannelFlags {
  mobile: string;
  /** The calling code. */
  country_code: string;
  country_symbol: string;
}

/** A number of an ad; both codes stand in lists of one. */
export interface AdNumber {
  mobile: string;
  callingCode: string[];
  countryCode: string[];
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Login: undefined;
      Welcome: undefined;
      Register: undefined;

      // Codes to a phone, and what they are asked for
      ForgotPassword: undefined;
      ForgotPasswordCode: { country_code: string; phone: string };
      ResetPassword: { calling_code: string; phone: string; forget_token: string };
      VerifyCode:
        | { prevPage: 'REGISTER' | 'EDITE'; data: OwnNumber }
        | { prevPage: 'AD'; data: { phone?: AdNumber; whatsApp?: AdNumber } };
      /** The cart goes on by itself when it is back in front. */
      ConfirmPhoneNumber: { profileData?: UserRecord } | undefined;
      ConfirmPhoneNumberVerify: { phone: string; callingCode: string[] };
      MissingUsername: { profileData?: UserRecord } | undefined;
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'code-channels-sheet': {
      /** Without flags both channels are offered. */
      payload: { showWhatsapp?: unknown; showSms?: unknown } | undefined;
      returnValue: 'whatsapp' | 'sms';
    };
    'ask-phone-number': { payload: { onSaved: () => void }; returnValue: undefined };
  }
}
