/*
 * Frames a page in the main colour of its palette, with a bar on top and the children below. The
 * way back gets its action only when there is a screen to go back to.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackTitle } from '../components/headers/BackTitle';
import { darvoMyColors, type Palette } from '../core/theme/Theme';

interface StartPageProps {
  palette: Palette;
  /** Stands beside the way back. */
  top?: ReactNode;
  children: ReactNode;
}

/** A page in the colour of a section, with a round menu. */
export function StartPage({ palette, top, children }: StartPageProps) {
  const { canGoBack, goBack } = useNavigation();
  // Screens below in a stack stay mounted, so only the focused one renders a status bar style. The
  // style is chosen by comparing the palette object itself, so a copy of darvoMyColors would count
  // as another palette.
  const isFocused = useIsFocused();

  return (
    <SafeAreaView style={[styles.page, { backgroundColor: palette.primary }]}>
      {isFocused && <StatusBar style={palette === darvoMyColors ? 'dark' : 'light'} />}
      <View style={styles.top}>
        <View style={styles.side}>
          <BackTitle color={palette.white} onPress={canGoBack() ? goBack : undefined} />
        </View>
        {top}
        <View style={styles.side} />
      </View>
      {children}
    </SafeAreaView>
  );
}

/**
 * The empty side is as wide as the one with the way back, which keeps a top that fills the space
 * between them centred.
 */
const styles = StyleSheet.create({
  // The menu is wider than the screen.
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  top: { width: '100%', minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  side: { width: 48 },
});
