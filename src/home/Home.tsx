import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Logo } from '../components/Logo';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { useAppSelector } from '../core/store/appStore';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles } from '../core/theme/Theme';

export function Home() {
  const name = useAppSelector(({ session }) => session.user.user?.first_name);

  return (
    <SafeAreaView style={defultStyles.container}>
      <Logo />
      <Text style={styles.title}>
        {strings('welcome back')} {name}
      </Text>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: myfonts.Medium, fontSize: 22, textAlign: 'center', color: '#0A4C26' },
});
