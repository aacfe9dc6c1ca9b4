/*
 * Draws the two password fields and the button that submits them, for either look of the page. The
 * values and `submit` belong to the form from `useNewPassword`, so this component keeps none of
 * them itself.
 */
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../components/fields/useFieldOrder';
import { strings } from '../core/localisation/Localization';
import { formIcons } from './formIcons';
import type { SignInLook } from './SignInPage';
import type { useNewPassword } from './usePasswordRecovery';

interface NewPasswordFieldsProps {
  /**
   * Typed by what the hook returns, so a change there shows up here at compile time.
   */
  form: ReturnType<typeof useNewPassword>;
  look: SignInLook;
}

export function NewPasswordFields({ form, look }: NewPasswordFieldsProps) {
  const icon = formIcons[look].password;
  const inOrder = useFieldOrder('password', 'repeated');

  // The order of the props matters, as later ones win: in the second field, `returnKeyType` and
  // `onSubmitEditing` stand after `inOrder`, so its submit key sends the form.
  return (
    <>
      <CustomInputDarvo
        {...icon}
        {...form.passwordField}
        {...inOrder('password')}
        secureInput
        placeholder={strings('Password')}
      />
      <CustomInputDarvo
        {...icon}
        {...form.repeatedField}
        {...inOrder('repeated')}
        secureInput
        placeholder={strings('Confirm Password')}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <PrimaryButton title={strings('Reset password')} onPress={form.submit} loading={form.busy} />
    </>
  );
}
