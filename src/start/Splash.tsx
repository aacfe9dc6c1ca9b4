import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import type { ScreenProps } from '../core/routes';
import { myfonts } from '../core/theme/myfonts';
import { startUp, type FirstRoute } from './startUp';

/** The first route. It gives way to the next one for good, so that no way back leads here. */
export function Splash({ navigation }: ScreenProps<'Splash'>) {
  const open = useEffectEvent((route: FirstRoute) => navigation.replace(route));

  useEffect(() => {
    startUp((route) => open(route));
  }, []);

  return (
    <View style={styles.page}>
      <Text style={styles.welcome}>Welcome</Text>
      <Image source={PngImages.LogoNew} style={styles.logo} accessibilityIgnoresInvertColors />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: '#0A4C26' },
  welcome: {
    marginTop: 160,
    marginBottom: 10,
    fontFamily: myfonts.Regular,
    fontSize: 24,
    fontWeight: '600',
    color: '#FFFFFF',
  },
  logo: { width: 190, height: 190 },
});
