import type { ScreenProps } from '../core/routes';
import { CodeForm } from './CodeForm';
import type { OwnNumber } from './routes';
import { useSignInEnd } from './signInFlow';
import { SignInPage } from './SignInPage';
import { useOwnNumberCode } from './useOwnNumberCode';

/** `VerifyCode` over the tabs, where only new accounts come to. */
export function InAppVerifyCode({ route }: ScreenProps<'VerifyCode'>) {
  const number = route.params.data as OwnNumber;
  const entry = useOwnNumberCode(number, useSignInEnd());

  return (
    <SignInPage look="panel" showBack>
      <CodeForm entry={entry} channels={number} />
    </SignInPage>
  );
}
