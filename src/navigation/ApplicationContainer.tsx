import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';

import { AppNameConfig } from '../core/AppConstants';
import { isRTL } from '../core/localisation/Localization';
import { later, loadLater } from './later';
import { MainStackNavigation } from './MainStackNavigation';

const GlobalHosts = later('GlobalHosts');

export function ApplicationContainer() {
  useEffect(() => {
    // Behind the next frame, which draws the first screen.
    requestAnimationFrame(() => setTimeout(loadLater));
  }, []);

  return (
    <>
      <NavigationContainer
        direction={isRTL ? 'rtl' : 'ltr'}
        documentTitle={{ formatter: () => AppNameConfig.displayName }}
      >
        <MainStackNavigation />
      </NavigationContainer>
      <GlobalHosts />
    </>
  );
}
