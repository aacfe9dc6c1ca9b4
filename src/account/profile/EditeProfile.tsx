/*
 * Shows the page where customers change their picture, names, email and phone, with ways on to the
 * password page and to deleting the account. useProfileForm holds the values, the saving and the
 * busy flag, and this page only spreads them into fields. Deleting is separate: DeleteAccount has
 * its own question and its own busy flag, so its spinner and that of the update button do not
 * affect each other.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { signOut } from '../../auth/session';
import { TextLink } from '../../auth/TextLink';
import { Button } from '../../components/buttons/Button';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { DeleteCartItem } from '../../components/modals/DeleteCartItem';
import { PngImages } from '../../components/PngImages';
import { strings } from '../../core/localisation/Localization';
import { tellFailure } from '../../core/messages';
import { useBusy } from '../../core/requests/useBusy';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { AccountPage } from '../AccountPage';
import { deleteAccount } from '../accountRequests';
import { ProfileBand } from './ProfileBand';
import { ProfilePictureField } from './ProfilePictureField';
import { useProfileForm } from './useProfileForm';

export function EditeProfile({ navigation }: ScreenProps<'EditeProfile'>) {
  useTitle(strings('Edit Profile'));
  // Each text field's entry carries its value and its change handler, ready to spread. A chosen
  // picture goes into the same form and shows at once through shownPicture, but is sent only when
  // save runs.
  const form = useProfileForm();
  // Lists the names in the order in which the fields stand on the page; each inOrder call below
  // has to use one of them.
  const inOrder = useFieldOrder('firstName', 'lastName', 'email', 'phone');

  return (
    <AccountPage
      top={
        <ProfileBand>
          <ProfilePictureField
            cropping
            imageWidth={200}
            imageHeight={200}
            title={strings('Select Image')}
            uri={form.shownPicture}
            onChoose={form.setPicture}
          />
        </ProfileBand>
      }
    >
      <View>
        <CustomInputDarvo
          {...form.firstName}
          {...inOrder('firstName')}
          iconSvgName="User"
          placeholder={strings('first_name')}
        />
        <CustomInputDarvo
          {...form.lastName}
          {...inOrder('lastName')}
          iconSvgName="User"
          placeholder={strings('last_name')}
        />
        <CustomInputDarvo
          {...form.email}
          {...inOrder('email')}
          iconSvgName="Email"
          placeholder={strings('Email')}
          keyboardType="email-address"
        />
        <CustomInputDarvo
          {...form.phone}
          {...inOrder('phone')}
          iconPngName={PngImages.Call}
          returnKeyType="done"
        />
      </View>
      <TextLink
        text={strings('Change')}
        link={`${strings('Password')}${strings('?')}`}
        onPress={() => navigation.navigate('ChangePassword')}
      />
      <PrimaryButton title={strings('Update')} onPress={form.save} loading={form.busy} />
      <DeleteAccount />
    </AccountPage>
  );
}

/**
 * Asks before it deletes: the button only opens the question, and the request starts from its yes.
 * Closing the question leaves the account alone.
 */
function DeleteAccount() {
  const [isAsking, setIsAsking] = useState(false);
  // signOut is handed over as a function and not called here, so drawing the page signs nobody
  // out. tellFailure() is called at once, because its result is the handler.
  const [remove, isDeleting] = useBusy(() => deleteAccount(signOut, tellFailure()));

  return (
    <>
      <Button
        title={strings('Delete Account')}
        loading={isDeleting}
        spinnerColor={myColors.red}
        onPress={() => setIsAsking(true)}
        style={styles.delete}
        titleStyle={styles.deleteTitle}
      />
      <DeleteCartItem
        isVisible={isAsking}
        titleName={strings('Profile')}
        onPressClose={() => setIsAsking(false)}
        onPressYes={() => {
          // The question goes away first, so the spinner on the button behind it can be seen while
          // the request runs.
          setIsAsking(false);
          // Not awaited: progress comes back through isDeleting, not through this handler.
          remove();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  delete: {
    minHeight: 52,
    borderWidth: 1,
    borderColor: myColors.red,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  deleteTitle: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.red },
});
