import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LoginPrompt } from '../auth/LoginPrompt';
import { CustomButton } from '../components/buttons/CustomButton';
import { Logo } from '../components/Logo';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { useAppDispatch, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles } from '../core/theme/Theme';

export function Home({ navigation }: ScreenProps<'Home'>) {
  const name = useAppSelector(({ session }) => session.user.user?.first_name);
  const dispatch = useAppDispatch();
  const [asksToSignIn, setAsksToSignIn] = useState(false);

  const openSignIn = () => {
    setAsksToSignIn(false);
    dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: true });
    navigation.push('LoginStackNavigation');
  };

  return (
    <SafeAreaView style={defultStyles.container}>
      <Logo />
      <Text style={styles.title}>
        {strings('welcome back')} {name}
      </Text>
      {!name && (
        <CustomButton
          opionalButton
          title={strings('My account')}
          onPress={() => setAsksToSignIn(true)}
        />
      )}
      <LoginPrompt isVisible={asksToSignIn} onLogin={openSignIn} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: myfonts.Medium, fontSize: 22, textAlign: 'center', color: '#0A4C26' },
});
