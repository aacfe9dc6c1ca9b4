import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackButton } from '../components/buttons/BackButton';
import { PngImages } from '../components/PngImages';
import { screenHeight, screenWidth } from '../core/theme/sizing';
import { defultStyles } from '../core/theme/Theme';

interface SignInPanelProps {
  /** Where no bar above the page leads back. */
  showBack?: boolean;
  children: ReactNode;
}

/** The arched panel that sign-in stands on over the tabs. */
export function SignInPanel({ showBack = false, children }: SignInPanelProps) {
  const navigation = useNavigation();

  return (
    <SafeAreaView edges={['top', 'bottom']} style={defultStyles.container}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        bounces={false}
        contentContainerStyle={styles.page}
      >
        <View style={styles.panel}>{children}</View>
        <Image source={PngImages.logo} style={styles.logo} accessible={false} />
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
  page: { flexGrow: 1, alignItems: 'center', paddingTop: 130 },
  logo: { position: 'absolute', top: 24, width: 148, height: 148 },
  panel: {
    width: screenWidth - 72,
    minHeight: screenHeight - 160,
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 70,
    paddingBottom: 24,
    borderTopStartRadius: 151,
    borderTopEndRadius: 151,
    backgroundColor: '#F3F3F3',
  },
  back: { position: 'absolute', top: 16, start: 16 },
});
