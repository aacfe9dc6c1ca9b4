import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { myfonts } from '../core/theme/myfonts';
import { darvoMyColors, defultStyles } from '../core/theme/Theme';

/** Shown once an ad has been posted or its numbers have been confirmed. */
export function CongratsPage({ navigation }: ScreenProps<'CongratsPage'>) {
  /** The form of a posted ad is left as well. */
  const leaveForm = () => {
    const [first] = navigation.getState().routes;
    if (first?.name === 'AddProductToMarket1') navigation.popToTop();
  };
  const goToMyAds = () => {
    leaveForm();
    navigation.navigate('profile', { screen: 'MyAds', initial: false });
  };
  const backHome = () => {
    leaveForm();
    navigation.navigate('HomeDarvo');
  };

  return (
    <SafeAreaView style={[defultStyles.container, styles.page]}>
      <Text role="heading" style={styles.title}>
        {strings('congratulations')}
      </Text>
      <Text style={styles.line}>{strings('Your ad has been uploaded successfully')}</Text>
      <SVG source="CongratsCheck" />
      <CustomButton
        title={strings('my ads')}
        onPress={goToMyAds}
        color="#474656"
        style={{ backgroundColor: darvoMyColors.primary }}
      />
      <CustomButton
        title={strings('Back to home')}
        onPress={backHome}
        color="#474656"
        style={styles.second}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 20 },
  title: { fontFamily: myfonts.Medium, fontSize: 24, color: '#474656' },
  line: { fontFamily: myfonts.Regular, fontSize: 16, textAlign: 'center', color: '#474656' },
  second: { borderWidth: 1, borderColor: '#474656', backgroundColor: '#FFFFFF' },
});
