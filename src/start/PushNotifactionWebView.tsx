import { useLayoutEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderSVG } from '../components/icons/HeaderSVG';
import { isRTL, strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { WebPage } from '../platform/WebPage';

/** The web page that a push message links to. */
export function PushNotifactionWebView({
  navigation,
  route,
}: ScreenProps<'PushNotifactionWebView'>) {
  const { link } = route.params;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <Pressable
          role="button"
          aria-label={strings('Back')}
          onPress={() => navigation.goBack()}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <HeaderSVG
            source={isRTL ? 'ArrowRight' : 'ArrowLeft'}
            color="#000000"
            width={25}
            height={25}
          />
        </Pressable>
      ),
    });
  }, [navigation]);

  // The address comes from outside: nothing but a web page may open here.
  const isWebPage = /^https?:\/\//i.test(link);

  return (
    <SafeAreaView style={defultStyles.container}>
      {isWebPage && <WebPage address={link} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  back: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
});
