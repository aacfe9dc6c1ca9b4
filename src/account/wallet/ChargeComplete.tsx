import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CustomButton } from '../../components/buttons/CustomButton';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';

/** Says that money was sent. Below it lies the page where the transfer began. */
export function ChargeComplete({ navigation }: ScreenProps<'ChargeComplete'>) {
  const isFocused = useIsFocused();

  return (
    <SafeAreaView style={styles.page}>
      {isFocused && <StatusBar style="light" />}
      <ScrollView contentContainerStyle={styles.content}>
        <SVG source="Check3" width={96} height={96} color={myColors.white} />
        <Text role="alert" style={styles.text}>
          {strings('The amount has been transferred successfully')}
        </Text>
        <CustomButton
          opionalButton
          title={strings('Back to wallet')}
          onPress={() => navigation.goBack()}
        />
        <Touchable small onPress={() => navigation.popToTop()}>
          <Text style={styles.link}>{strings('Back to home')}</Text>
        </Touchable>
      </ScrollView>
    </SafeAreaView>
  );
}

const text = { fontFamily: myfonts.Medium, textAlign: 'center', color: myColors.white } as const;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: myColors.primary },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { ...text, fontSize: 20, lineHeight: 30 },
  link: { ...text, fontSize: 16 },
});
