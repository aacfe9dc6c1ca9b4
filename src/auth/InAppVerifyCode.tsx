import type { OwnNumber, ScreenProps } from '../core/routes';
import { CodeForm } from './CodeForm';
import { useSignInEnd } from './signInFlow';
import { SignInPanel } from './SignInPanel';
import { useOwnNumberCode } from './useOwnNumberCode';

/** `VerifyCode` over the tabs, where only new accounts come to. */
export function InAppVerifyCode({ route }: ScreenProps<'VerifyCode'>) {
  const number = route.params.data as OwnNumber;
  const entry = useOwnNumberCode(number, useSignInEnd());

  return (
    <SignInPanel showBack>
      <CodeForm entry={entry} channels={number} />
    </SignInPanel>
  );
}
