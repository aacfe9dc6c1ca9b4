import type { ScreenProps } from '../core/routes';
import { CodeForm } from './CodeForm';
import { SignInPanel } from './SignInPanel';
import { useRecoveryCode } from './usePasswordRecovery';

/** `ForgotPasswordCode` over the tabs. */
export function InAppForgotPasswordCode({ route }: ScreenProps<'ForgotPasswordCode'>) {
  return (
    <SignInPanel>
      <CodeForm entry={useRecoveryCode(route.params, { inApp: true })} />
    </SignInPanel>
  );
}
