import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { signOut } from '../../auth/session';
import { TextLink } from '../../auth/TextLink';
import { Button } from '../../components/buttons/Button';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { DeleteCartItem } from '../../components/modals/DeleteCartItem';
import { ImagePickerModal } from '../../components/modals/ImagePickerModal';
import { PngImages } from '../../components/PngImages';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { tellFailure } from '../../core/messages';
import type { ScreenProps } from '../../core/routes';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { useBusy } from '../../core/useBusy';
import { useTitle } from '../../core/useTitle';
import { AccountPage } from '../AccountPage';
import { deleteAccount } from '../accountRequests';
import { ProfileBand } from './ProfileBand';
import { ProfilePicture } from './ProfilePicture';
import { useProfileForm } from './useProfileForm';

export function EditeProfile({ navigation }: ScreenProps<'EditeProfile'>) {
  useTitle(strings('Edit Profile'));
  const form = useProfileForm();
  const inOrder = useFieldOrder('firstName', 'lastName', 'email', 'phone');
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <AccountPage
      top={
        <ProfileBand>
          <Touchable
            label={strings('Select Image')}
            onPress={() => setIsChoosing(true)}
            style={styles.picture}
          >
            <ProfilePicture uri={form.shownPicture} />
          </Touchable>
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
      <ImagePickerModal
        cropping
        imageWidth={200}
        imageHeight={200}
        title={strings('Select Image')}
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onSuccess={form.setPicture}
      />
    </AccountPage>
  );
}

function DeleteAccount() {
  const [isAsking, setIsAsking] = useState(false);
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
          setIsAsking(false);
          remove();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  delete: {
    minHeight: 52,
    borderWidth: 1,
    borderColor: myColors.red,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  deleteTitle: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.red },
});
