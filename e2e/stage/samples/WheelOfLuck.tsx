/*
 * Shows the market's home with the wheel open from the start, and lets the home close it.
 */
import { useEffect, useState } from 'react';

import { AppType, useIsMarket } from '../../../src/core/AppType';
import { setAppType } from '../../../src/core/section';
import { DarvoHome } from '../../../src/home/DarvoHome';

/** The wheel over the home of the market. */
export function WheelOfLuck() {
  const [isVisible, setIsVisible] = useState(true);
  const isMarket = useIsMarket();
  useEffect(() => setAppType(AppType.MARKET), []);

  // Nothing is drawn until the switch to the market has come through, so the home never mounts in
  // another section.
  return (
    isMarket && (
      <DarvoHome
        setLoginModal={() => {}}
        showWheelofFortune={isVisible}
        setShowWheelofFortune={setIsVisible}
      />
    )
  );
}
