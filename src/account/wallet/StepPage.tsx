/*
 * Frames a step with the header, a rounded panel and a back button, and puts the children into the
 * panel. Without a signed-in customer it draws GuestPage instead, and the children are not
 * rendered. The check covers just what is drawn: hooks that a screen calls before it renders this
 * frame, such as useRecharge, run for guests as well.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useCustomer } from '../../auth/customer';
import { GuestPage } from '../../auth/GuestPage';
import { FormScroll } from '../../components/fields/FormScroll';
import { CustomHeader } from '../../components/headers/CustomHeader';
import { HeaderSVG } from '../../components/icons/HeaderSVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { isRTL, strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { defultStyles, myColors } from '../../core/theme/Theme';

/** What the steps of a transfer and of a recharge stand on. */
export function StepPage({ children }: { children: ReactNode }) {
  const { goBack } = useNavigation();
  // A stack keeps covered pages mounted. Without this check, a step would go on asking for a light
  // status bar while another page lies over it.
  const isFocused = useIsFocused();
  const isSignedIn = !!useCustomer();
  // Stands after the hooks, because React needs the same hooks to run whether or not somebody is
  // signed in.
  if (!isSignedIn) return <GuestPage />;

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      {isFocused && <StatusBar style="light" />}
      <FormScroll bounces={false} contentContainerStyle={styles.page}>
        <CustomHeader />
        <View style={styles.panel}>
          <Touchable small onPress={goBack} style={styles.back}>
            <HeaderSVG source={isRTL ? 'ArrowRight' : 'ArrowLeft'} color={myColors.white} />
            <Text style={styles.backText}>{strings('Back')}</Text>
          </Touchable>
          {children}
        </View>
      </FormScroll>
    </SafeAreaView>
  );
}

/**
 * flexGrow on both page and panel stretches the panel to the bottom when a step is short, and
 * still lets a long one scroll. Start and end follow the reading direction by themselves; the
 * arrow does not, hence the isRTL choice above.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  panel: {
    flexGrow: 1,
    gap: 16,
    marginTop: 8,
    padding: 16,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: myColors.bgcolor,
  },
  back: {
    alignSelf: 'flex-start',
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingStart: 8,
    paddingEnd: 16,
    borderRadius: 18,
    backgroundColor: myColors.red,
  },
  backText: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.white },
});
