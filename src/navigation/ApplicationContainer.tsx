import { NavigationContainer } from '@react-navigation/native';
import { Suspense, useEffect, useState } from 'react';

import { AppNameConfig } from '../core/AppConstants';
import { isRTL } from '../core/localisation/Localization';
import { later } from './later';
import { MainStackNavigation } from './MainStackNavigation';

const GlobalHosts = later('GlobalHosts');

export function ApplicationContainer() {
  const [firstScreenShown, setFirstScreenShown] = useState(false);

  useEffect(() => {
    // Behind the next frame, so that the first screen is drawn before the rest is loaded.
    requestAnimationFrame(() => setTimeout(setFirstScreenShown, 0, true));
  }, []);

  return (
    <>
      <NavigationContainer
        direction={isRTL ? 'rtl' : 'ltr'}
        documentTitle={{ formatter: () => AppNameConfig.displayName }}
      >
        <MainStackNavigation />
      </NavigationContainer>
      <Suspense>{firstScreenShown && <GlobalHosts />}</Suspense>
    </>
  );
}
