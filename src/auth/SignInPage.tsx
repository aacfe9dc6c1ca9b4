import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackButton } from '../components/buttons/BackButton';
import { FormScroll } from '../components/fields/FormScroll';
import { PngImages } from '../components/PngImages';
import { screenHeight, screenWidth } from '../core/theme/sizing';
import { defultStyles } from '../core/theme/Theme';

/** Sign-in has a white page of its own, and over the tabs an arched panel. */
export type SignInLook = 'page' | 'panel';

interface SignInPageProps {
  look?: SignInLook;
  /** Where no bar above the page leads back. */
  showBack?: boolean;
  children: ReactNode;
}

/** What all pages of the sign-in, and the questions before a checkout, stand on. */
export function SignInPage({ look = 'page', showBack = false, children }: SignInPageProps) {
  const navigation = useNavigation();

  return (
    <SafeAreaView edges={['top', 'bottom']} style={defultStyles.container}>
      <FormScroll bounces={false} contentContainerStyle={styles.content}>
        {showBack && (
          <View style={styles.back}>
            <BackButton navigation={navigation} />
          </View>
        )}
        <Image source={logos[look]} style={styles[`${look}Logo`]} accessible={false} />
        <View style={styles[look]}>{children}</View>
      </FormScroll>
    </SafeAreaView>
  );
}

const logos = { page: PngImages.LogoNew, panel: PngImages.logo };

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center' },
  page: {
    width: screenWidth,
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 174,
    paddingBottom: 24,
  },
  pageLogo: { zIndex: 1, position: 'absolute', top: 40, width: 126, height: 126 },
  panel: {
    width: screenWidth - 72,
    minHeight: screenHeight - 160,
    gap: 8,
    marginTop: 130,
    paddingHorizontal: 16,
    paddingTop: 70,
    paddingBottom: 24,
    borderTopStartRadius: 151,
    borderTopEndRadius: 151,
    backgroundColor: '#F3F3F3',
  },
  panelLogo: { zIndex: 1, position: 'absolute', top: 24, width: 148, height: 148 },
  back: { zIndex: 1, position: 'absolute', top: 16, start: 16 },
});
