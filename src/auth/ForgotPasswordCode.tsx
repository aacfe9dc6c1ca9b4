/*
 * Takes the code that allows a new password to be set. `useRecoveryCode` keeps the code and the
 * channel, `useAnswer` loads the channels for the country, and the dialog joins the two. The
 * dialog is open from the start, and the code field gets the focus once it closes.
 */
import { useEffect, useRef, useState } from 'react';

import { RegularButton } from '../components/buttons/RegularButton';
import type { TextInputHandle } from '../components/TextInput';
import { useCountry } from '../core/AppSettings';
import { countryRules } from '../core/countries';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { getOTPModeLists } from './authRequests';
import { ChannelDialog } from './ChannelDialog';
import { OTPInput } from './OTPInput';
import { PageTitle } from './PageTitle';
import { ResendCode } from './ResendCode';
import { SignInPage } from './SignInPage';
import { TextLink } from './TextLink';
import { CODE_LENGTH } from './useCodeEntry';
import { useRecoveryCode } from './usePasswordRecovery';

/** Has a code sent, whose answer is the right to set a new password. */
export function ForgotPasswordCode({ route }: ScreenProps<'ForgotPasswordCode'>) {
  const entry = useRecoveryCode(route.params);
  // The answer goes to the dialog whole, which shows its loader for as long as `loading` is set.
  const channels = useAnswer(getOTPModeLists, countryRules(useCountry().id).codeSettings);
  // Starts as true so that the channel is asked for on arrival; the link below the form sets it
  // again.
  const [isAsking, setIsAsking] = useState(true);
  const field = useRef<TextInputHandle>(null);
  // Does nothing on the first run, as the dialog is still open then. Closing it focuses the field,
  // whether or not a channel was picked.
  useEffect(() => {
    if (!isAsking) field.current?.focus();
  }, [isAsking]);

  // The grey of the verify button is only a look: with fewer than `CODE_LENGTH` digits a press
  // still reaches `entry.confirm`.
  return (
    <SignInPage>
      <PageTitle
        text={strings('OTP Verification')}
        line={strings('Enter the verification code we just sent on your mobile number')}
      />
      <OTPInput
        ref={field}
        filled
        value={entry.code}
        onChange={entry.type}
        length={CODE_LENGTH}
        gap={8}
      />
      <RegularButton
        title={strings('Verify')}
        onPress={entry.confirm}
        bgColor={entry.code.length === CODE_LENGTH ? undefined : '#737373'}
      />
      <ResendCode
        entry={entry}
        title={strings('Resend OTP')}
        waiting={`${strings('Resend OTP')} ${strings('after')}`}
      />
      <TextLink link={strings('Send Code Via')} onPress={() => setIsAsking(true)} />
      <ChannelDialog
        isVisible={isAsking}
        channels={channels}
        chosen={entry.channel}
        onChoose={entry.choose}
        onClose={() => setIsAsking(false)}
      />
    </SignInPage>
  );
}
