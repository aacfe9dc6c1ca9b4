import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import type { ScreenProps } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { addExtraVerifiedPhone, resendExstraPhoneCode, verifyExtraPhone } from './authRequests';
import { CodeForm } from './CodeForm';
import type { AdNumber, OwnNumber } from './routes';
import { useSignInEnd } from './signInFlow';
import { SignInPage } from './SignInPage';
import { TextLink } from './TextLink';
import { useCodeEntry } from './useCodeEntry';
import { useOwnNumberCode } from './useOwnNumberCode';

/** Confirms the number of a new account, one that has changed, or those of an ad. */
export function VerifyCode({ route, navigation }: ScreenProps<'VerifyCode'>) {
  const { params } = route;
  if (params.prevPage !== 'AD') {
    const OwnNumberPage = params.prevPage === 'EDITE' ? ChangedNumber : NewNumber;
    return <OwnNumberPage number={params.data} />;
  }

  const { phone, whatsApp } = params.data;
  const number = phone ?? whatsApp;
  const goOn = () => {
    // Whoever comes back from there finds the number that is left.
    if (phone && whatsApp) navigation.setParams({ prevPage: 'AD', data: { whatsApp } });
    navigation.navigate('CongratsPage');
  };
  return (
    number && <NumberOfAd key={phone ? 'phone' : 'whatsApp'} number={number} onConfirmed={goOn} />
  );
}

function NewNumber({ number }: { number: OwnNumber }) {
  const navigation = useNavigation();
  const entry = useOwnNumberCode(number, useSignInEnd(), ApiClient.ofAccounts());

  return (
    <SignInPage showBack>
      <CodeForm {...heading()} entry={entry} channels={number} />
      <TextLink
        text={strings('you have an account')}
        link={strings('Login')}
        onPress={() => navigation.navigate('Login')}
      />
    </SignInPage>
  );
}

function ChangedNumber({ number }: { number: OwnNumber }) {
  const { goBack } = useNavigation();

  return (
    <SignInPage showBack>
      <CodeForm {...heading()} entry={useOwnNumberCode(number, goBack)} channels={number} />
    </SignInPage>
  );
}

interface NumberOfAdProps {
  number: AdNumber;
  onConfirmed: () => void;
}

function NumberOfAd({ number, onConfirmed }: NumberOfAdProps) {
  const { mobile } = number;
  const [country_code] = number.countryCode;
  const [calling_code] = number.callingCode;

  const entry = useCodeEntry({
    send: (channel, ...done) =>
      addExtraVerifiedPhone({ country_code, mobile, calling_code, channel }, ...done),
    resend: (_channel, ...done) => resendExstraPhoneCode(mobile, ...done),
    check: (code) => verifyExtraPhone({ mobile, code }, onConfirmed),
  });

  return (
    <SignInPage showBack>
      <CodeForm {...heading()} entry={entry}>
        <Text style={styles.number}>{joinParts([`+${calling_code} ${mobile}`])}</Text>
      </CodeForm>
    </SignInPage>
  );
}

const heading = () => ({
  title: strings('OTP Verification'),
  line: strings('Enter the verification code we just sent on your mobile number'),
});

const styles = StyleSheet.create({
  number: {
    fontFamily: myfonts.Medium,
    fontSize: 16,
    textAlign: 'center',
    color: myColors.textPrimary,
  },
});
