import { AppType } from '../core/AppType';
import { useAppSelector } from '../core/store/appStore';
import { AuctionTabNavigation } from './tabs/AuctionTabNavigation';
import { DarvoTabNavigation } from './tabs/DarvoTabNavigation';
import { KalvoraTabNavigation } from './tabs/KalvoraTabNavigation';

/** The tabs of the current section. The meat and the 30-minute section share theirs. */
export function TabNavigation() {
  const appType = useAppSelector(({ session }) => session.appType);

  if (appType === AppType.MARKET) return <DarvoTabNavigation />;
  if (appType === AppType.Auction) return <AuctionTabNavigation />;
  return <KalvoraTabNavigation />;
}
