import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackButton } from '../components/buttons/BackButton';
import { PngImages } from '../components/PngImages';
import { screenWidth } from '../core/theme/sizing';
import { defultStyles } from '../core/theme/Theme';

interface SignInPageProps {
  /** Where no bar above the page leads back. */
  showBack?: boolean;
  children: ReactNode;
}

/** The white page with the logo that sign-in and the questions before a checkout stand on. */
export function SignInPage({ showBack = false, children }: SignInPageProps) {
  const navigation = useNavigation();

  return (
    <SafeAreaView edges={['top', 'bottom']} style={defultStyles.container}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        bounces={false}
        contentContainerStyle={styles.page}
      >
        <Image source={PngImages.LogoNew} style={styles.logo} accessible={false} />
        {children}
        {showBack && (
          <View style={styles.back}>
            <BackButton navigation={navigation} />
          </View>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: screenWidth,
    alignItems: 'stretch',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 40,
    paddingBottom: 24,
  },
  logo: { width: 126, height: 126, alignSelf: 'center' },
  back: { position: 'absolute', top: 16, start: 16 },
});
