/*
 * Runs `startUp` when the page mounts and gives it two callbacks: one replaces this route with the
 * next, the other stores a problem to show. While there is a problem, its text and a button appear
 * below the logo, and the button runs the same start again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AlertText } from '../components/AlertText';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { ButtonRegular } from './ButtonRegular';
import { startUp } from './startUp';

/** The first route. It gives way to the next one for good, so that no way back leads here. */
export function Splash({ navigation }: ScreenProps<'Splash'>) {
  const [problem, setProblem] = useState('');

  const start = () => startUp((route) => navigation.replace(route), setProblem);
  // The effect event always calls the `start` of the latest render, so the effect needs no
  // dependencies and runs for the mount alone.
  const startAtOnce = useEffectEvent(start);
  // `void` drops the result of the call, because an effect may return nothing but a cleanup
  // function.
  useEffect(() => void startAtOnce(), []);

  // Clearing the problem first takes the button away, so it can't be pressed again during the new
  // attempt unless that reports a problem too.
  const tryAgain = () => {
    setProblem('');
    start();
  };

  return (
    <View style={styles.page}>
      <Text style={styles.welcome}>Welcome</Text>
      <Image source={PngImages.LogoNew} style={styles.logo} accessibilityIgnoresInvertColors />
      {!!problem && (
        <View style={styles.problem}>
          <AlertText style={styles.reason}>{problem}</AlertText>
          <ButtonRegular
            title={strings('Try again')}
            bgColor="#FFFFFF"
            textClr="#0A4C26"
            onPress={tryAgain}
          />
        </View>
      )}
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
  problem: { alignSelf: 'stretch', gap: 24, padding: 24 },
  reason: { fontFamily: myfonts.Regular, fontSize: 16, textAlign: 'center', color: '#FFFFFF' },
});
