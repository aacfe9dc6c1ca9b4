/*
 * Joins the recovery entry to the shared `CodeForm`, in the panel look.
 */
import type { ScreenProps } from '../core/routing/routes';
import { CodeForm } from './CodeForm';
import { SignInPage } from './SignInPage';
import { useRecoveryCode } from './usePasswordRecovery';

/** `ForgotPasswordCode` over the tabs. */
export function InAppForgotPasswordCode({ route }: ScreenProps<'ForgotPasswordCode'>) {
  // The hook may stand inside the JSX because this return is reached on each render.
  return (
    <SignInPage look="panel">
      <CodeForm entry={useRecoveryCode(route.params, { inApp: true })} />
    </SignInPage>
  );
}
