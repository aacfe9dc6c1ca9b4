/*
 * Confirms a finished transfer on a full page in the section's colour and offers two ways on. One
 * goes back a single page, to where the transfer began; the other empties the stack and opens the
 * home page.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AlertText } from '../../components/AlertText';
import { CustomButton } from '../../components/buttons/CustomButton';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { pages } from '../../core/routing/pages';
import type { ScreenProps } from '../../core/routing/routes';
import { myfonts } from '../../core/theme/myfonts';
import { myColors, useMyColors } from '../../core/theme/Theme';

/** Says that money was sent. Below it lies the page where the transfer began. */
export function ChargeComplete({ navigation }: ScreenProps<'ChargeComplete'>) {
  // A page can stay mounted while another one covers it. Tying the light status bar to the focus
  // keeps it from lasting on pages with a light ground.
  const isFocused = useIsFocused();
  const { textColorInWhiteBG: color } = useMyColors();

  // The order matters: the pages of the transfer are popped first, so that they don't wait below
  // when the customer returns to this stack.
  const backHome = () => {
    navigation.popToTop();
    // home() gives the arguments of navigate as a list, hence the spread. It is asked for at the
    // press and not when the page renders.
    navigation.navigate(...pages().home());
  };

  // The section's text colour serves as the ground here, which is why the icon and the texts are
  // white.
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: color }]}>
      {isFocused && <StatusBar style="light" />}
      <ScrollView contentContainerStyle={styles.content}>
        <SVG source="Check3" width={96} height={96} color={myColors.white} />
        <AlertText style={styles.text}>
          {strings('The amount has been transferred successfully')}
        </AlertText>
        <CustomButton
          opionalButton
          title={strings('Back to wallet')}
          color={color}
          onPress={() => navigation.goBack()}
          style={{ borderColor: color }}
        />
        <Touchable small onPress={backHome}>
          <Text style={styles.link}>{strings('Back to home')}</Text>
        </Touchable>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Shared by both texts, which add their own sizes. Without `as const`, textAlign would widen to
 * string and no longer fit a text style.
 */
const text = { fontFamily: myfonts.Medium, textAlign: 'center', color: myColors.white } as const;
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { ...text, fontSize: 20, lineHeight: 30 },
  link: { ...text, fontSize: 16 },
});
