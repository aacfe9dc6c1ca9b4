/*
 * Draws the fields for signing in and for registering: country, names if asked for, phone and
 * password. The values and their setters live in the form that the caller passes in, so this part
 * keeps no state. The look chooses the icons and the size of the flag together.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../components/fields/useFieldOrder';
import { Picture } from '../components/Picture';
import { strings } from '../core/localisation/Localization';
import { countryName } from '../location/countryName';
import { formIcons } from './formIcons';
import type { SignInLook } from './SignInPage';
import type { useAccountForm } from './useAccountForm';

interface TextField {
  value: string;
  onChangeText: (text: string) => void;
}

interface AccountFieldsProps {
  /**
   * Whether names is there decides if the two name fields appear; no other flag tells registering
   * from signing in.
   */
  form: ReturnType<typeof useAccountForm> & {
    /** Only new accounts are asked for names. */
    names?: { first: TextField; last: TextField };
  };
  look: SignInLook;
}

/** The fields of signing in and registering. */
export function AccountFields({ form, look }: AccountFieldsProps) {
  const { country, names, phoneField, passwordField, submit } = form;
  const navigation = useNavigation();
  const icons = formIcons[look];
  // Listed in the order in which the fields stand on the page. The two names are listed even when
  // they are not shown.
  const inOrder = useFieldOrder('firstName', 'lastName', 'phone', 'password');

  // The order of the props matters, since later ones win: the password's "done" key and submit
  // stand after the spreads, so nothing from inOrder can replace them. The country is not typed
  // but chosen on its own page, and until there is one the field has neither value nor flag.
  return (
    <>
      <CustomInputDarvo
        {...icons.country}
        placeholder={strings('Country')}
        value={country && countryName(country)}
        editable={false}
        onPress={() => navigation.navigate('ChooseCountry')}
        leftComponet={() => country && <Picture uri={country.flag} style={styles[look]} />}
      />
      {names && (
        <>
          <CustomInputDarvo
            {...icons.name}
            {...names.first}
            {...inOrder('firstName')}
            placeholder={strings('first_name')}
          />
          <CustomInputDarvo
            {...icons.name}
            {...names.last}
            {...inOrder('lastName')}
            placeholder={strings('last_name')}
          />
        </>
      )}
      <CustomInputDarvo {...icons.phone} {...phoneField} {...inOrder('phone')} />
      <CustomInputDarvo
        {...icons.password}
        {...passwordField}
        {...inOrder('password')}
        secureInput
        placeholder={strings('Password')}
        returnKeyType="done"
        onSubmitEditing={submit}
      />
    </>
  );
}

/**
 * The keys are the values of SignInLook, because the flag's style is picked with styles[look].
 */
const styles = StyleSheet.create({
  page: { width: 24, height: 16 },
  panel: { width: 35, height: 35, borderRadius: 18 },
});
