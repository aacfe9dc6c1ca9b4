/*
 * Lays out the button components on one page, several of them repeated with different props to
 * show their variants. No state is kept and no button gets a press handler; the two back buttons
 * that need navigation share a stub. Titles go through strings, so they come out in the current
 * language.
 */
import { View } from 'react-native';

import { BackButton } from '../../../src/components/buttons/BackButton';
import { BackIcon } from '../../../src/components/buttons/BackIcon';
import { ChooseLocation } from '../../../src/components/buttons/ChooseLocation';
import { ChooseLocationCartDarvo } from '../../../src/components/buttons/ChooseLocationCartDarvo';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { CustomButtonDarvo } from '../../../src/components/buttons/CustomButtonDarvo';
import { ImageBackButton } from '../../../src/components/buttons/ImageBackButton';
import { PrimaryButton } from '../../../src/components/buttons/PrimaryButton';
import { RegularButton } from '../../../src/components/buttons/RegularButton';
import { SubmitButton } from '../../../src/components/buttons/SubmitButton';
import { strings } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

/**
 * The empty goBack lets a press on a back button run without leaving the page. It is the only
 * method here, so a button that starts to call another method of navigation needs it added to this
 * stub.
 */
const navigation = { goBack: () => {} };

/**
 * The flags opionalButton and commentButton are separate props: the first is shown alone and with
 * the second, while commentButton never appears here without opionalButton.
 */
export const Buttons = () => (
  <Page>
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 }}>
      <BackButton navigation={navigation} />
      <ImageBackButton navigation={navigation} />
      <BackIcon />
    </View>
    <CustomButton title={strings('Login')} />
    <CustomButton title={strings('Login')} loading />
    <CustomButton title={strings('Login')} opionalButton />
    <CustomButton title={strings('Login')} commentButton opionalButton />
    <CustomButton title={strings('reorder')} iconSvgName="Reload" />
    <CustomButtonDarvo title={strings('Login')} />
    <CustomButtonDarvo title={strings('Login')} opionalButton iconSvgName="Reload" />
    <CustomButtonDarvo title={strings('Login')} commentButton opionalButton />
    <RegularButton title={strings('Login')} />
    <PrimaryButton title={strings('Login')} iconSvgName="Reload" />
    <SubmitButton title={strings('Login')} style={{ alignSelf: 'center' }} />
    <ChooseLocation
      title={strings('New Address')}
      iconSvgName="Location"
      style={{ alignSelf: 'center' }}
    />
    <ChooseLocationCartDarvo
      title={strings('New Address')}
      iconSvgName="Location"
      style={{ alignSelf: 'center' }}
    />
  </Page>
);
