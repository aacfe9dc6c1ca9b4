/*
 * Lets customers change their picture, names, email and phone number. `useProfileForm` owns the
 * values and the saving, and each field gets its part of the form by spreading. The button at the
 * end saves everything through `form.save` and shows a spinner or the like while `form.busy`
 * holds.
 */
import { StyleSheet, View } from 'react-native';

import { AccountPage } from '../../account/AccountPage';
import { ProfilePictureField } from '../../account/profile/ProfilePictureField';
import { useProfileForm } from '../../account/profile/useProfileForm';
import { MainButton } from '../../components/buttons/MainButton';
import { CustomInputMarket } from '../../components/fields/CustomInputMarket';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';

export function EditeProfileDarvo() {
  useTitle(strings('edite profile'));
  const form = useProfileForm();
  // These names follow the order of the fields on the page. Each is used once by a field below, so
  // a field that is added or moved needs the same change here.
  const inOrder = useFieldOrder('firstName', 'lastName', 'email', 'phone');

  // In each field the form's props come first, then those for the order, then the ones written
  // out, and later ones win. So the phone field, the last one, has "done" on its return key
  // whatever the order gives it.
  return (
    <AccountPage>
      <ProfilePictureField uri={form.shownPicture} onChoose={form.setPicture} />
      <View style={styles.fields}>
        <CustomInputMarket
          {...form.firstName}
          {...inOrder('firstName')}
          iconSvgName="User"
          headerTitle={strings('first_name')}
          placeholder={strings('first_name')}
          inputViewStyle={styles.wide}
        />
        <CustomInputMarket
          {...form.lastName}
          {...inOrder('lastName')}
          iconSvgName="User"
          headerTitle={strings('last_name')}
          placeholder={strings('last_name')}
          inputViewStyle={styles.wide}
        />
        <CustomInputMarket
          {...form.email}
          {...inOrder('email')}
          iconSvgName="User"
          headerTitle={strings('Email')}
          placeholder={strings('Email')}
          inputViewStyle={styles.wide}
          keyboardType="email-address"
        />
        <CustomInputMarket
          {...form.phone}
          {...inOrder('phone')}
          iconSvgName="Phone"
          headerTitle={strings('Mobile number')}
          inputViewStyle={styles.wide}
          returnKeyType="done"
        />
      </View>
      <MainButton title={strings('Update')} loading={form.busy} onPress={form.save} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 }, wide: { width: '100%' } });
