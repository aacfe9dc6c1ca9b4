/*
 * Has new customers confirm their own number by code, through the shared `CodeForm`.
 */
import { ApiClient } from '../core/requests/ApiClient';
import type { ScreenProps } from '../core/routing/routes';
import { CodeForm } from './CodeForm';
import type { OwnNumber } from './routes';
import { useSignInEnd } from './signInFlow';
import { SignInPage } from './SignInPage';
import { useOwnNumberCode } from './useOwnNumberCode';

/** `VerifyCode` over the tabs, where only new accounts come to. */
export function InAppVerifyCode({ route }: ScreenProps<'VerifyCode'>) {
  // Takes the two channel flags out of the route's data, so that `number` holds the rest without
  // them. The cast is not checked at run time.
  const { sms_otp, whatsapp_otp, ...number } = route.params.data as OwnNumber;
  const entry = useOwnNumberCode(number, useSignInEnd(), ApiClient.ofAccounts());

  return (
    <SignInPage look="panel" showBack>
      <CodeForm entry={entry} channels={{ sms_otp, whatsapp_otp }} />
    </SignInPage>
  );
}
