/*
 * Picks the home that belongs to the section in the store and draws it together with the login
 * prompt and the store rating. The prompt and the wheel flag live here, and the homes reach them
 * through setters in their props. When a change of section brings another component, what the old
 * home kept in its own state is lost. The market takes one more step, which waits for its status
 * before it decides between the home and a notice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { RootWindow } from '../components/modals/RootWindow';
import { useDarvoStatus } from '../core/AppSettings';
import type { AppType } from '../core/AppType';
import { enterServer, loadMarketStatus, loadSettings } from '../core/requests/serverSettings';
import { useAnswer } from '../core/requests/useAnswer';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useAppSelector } from '../core/store/appStore';
import { defultStyles } from '../core/theme/Theme';
import { holdBackKey } from '../platform/backKey';
import { AuctionHome, DarvoHomePause } from './ComingSoon';
import { DarvoHome, type MarketHomeProps } from './DarvoHome';
import { HomeLoading } from './HomeLoading';
import { HomePage } from './HomePage';
import { KalvoraHome } from './KalvoraHome';
import { MinutesHome } from './MinutesHome';
import { StoreRating } from './StoreRating';

/**
 * Record asks for an entry for each AppType, so a new section does not compile without a home.
 * Auction and RIRUV share one.
 */
const homes: Record<AppType, ComponentType<MarketHomeProps>> = {
  KALVA: KalvoraHome,
  MINUTES: MinutesHome,
  MARKET: MarketSection,
  Auction: AuctionHome,
  RIRUV: AuctionHome,
};

/** The server says whether the market is open in the country. */
function MarketSection(props: MarketHomeProps) {
  const status = useDarvoStatus();
  // A request is passed on just while the status is unknown. The answer serves the loading state;
  // the decision below reads the status itself.
  const settings = useAnswer(status === undefined ? loadMarketStatus : undefined);
  if (status === undefined) {
    return (
      <HomePage>
        <HomeLoading answer={settings} />
      </HomePage>
    );
  }
  // With any known status other than 1 the notice is shown.
  return status === 1 ? <DarvoHome {...props} /> : <DarvoHomePause />;
}

/** The first page of every section, which shows the home of the present one. */
export function Home() {
  const appType = useAppSelector(({ session }) => session.appType);
  const SectionHome = homes[appType];
  const [showWheelofFortune, setShowWheelofFortune] = useState(false);
  const { loginPrompt, setLoginModal } = useLoginPrompt({ canBeClosed: false });

  // holdBackKey is a module's function and keeps its identity, so the effect runs on focus and not
  // again after each render.
  useFocusEffect(holdBackKey);
  useEffect(() => enterServer(), []);
  useOnReturn(() => void loadSettings());

  return (
    <SafeAreaView edges={['top']} style={defultStyles.container}>
      <SectionHome
        setLoginModal={setLoginModal}
        showWheelofFortune={showWheelofFortune}
        setShowWheelofFortune={setShowWheelofFortune}
      />
      <RootWindow>{loginPrompt}</RootWindow>
      <StoreRating />
    </SafeAreaView>
  );
}
