import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { LogBox, StyleSheet } from 'react-native';

import { AppNameConfig } from '../core/AppConstants';
import { endReadFailures } from '../core/failures';
import { isRTL } from '../core/localisation/Localization';
import { openSheets } from '../core/routing/openSheets';
import type { Routes } from '../core/routing/routes';
import { useBackKey } from '../platform/backKey';
import { Coverable } from '../platform/Coverable';
import { later, loadLater } from './later';
import { leadToTabs } from './leadToTabs';
import { MainStackNavigation } from './MainStackNavigation';
import { useLinks } from './useLinks';

const GlobalHosts = later('GlobalHosts');

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#FFFFFF' } };

// Callbacks among the parameters of a route do no harm: open pages are never stored.
LogBox.ignoreLogs(['Non-serializable values']);

/**
 * All screens. Links are opened here and not by the container, which in a browser would also write
 * the parameters of the routes into the page address.
 */
export function ApplicationContainer() {
  const navigation = useNavigationContainerRef<Routes>();
  const openWaitingLink = useLinks(navigation);
  const isSheetOpen = openSheets.useValue().length > 0;
  useBackKey(navigation);

  useEffect(() => {
    // Behind the next frame, which draws the first screen.
    requestAnimationFrame(() => setTimeout(loadLater));
  }, []);

  return (
    <>
      <Coverable isCovered={isSheetOpen} style={styles.pages}>
        <NavigationContainer
          ref={navigation}
          theme={theme}
          direction={isRTL ? 'rtl' : 'ltr'}
          documentTitle={{ formatter: () => AppNameConfig.displayName }}
          onUnhandledAction={(action) => leadToTabs(navigation, action)}
          onStateChange={() => {
            openWaitingLink();
            endReadFailures();
          }}
        >
          <MainStackNavigation />
        </NavigationContainer>
      </Coverable>
      <GlobalHosts />
    </>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
