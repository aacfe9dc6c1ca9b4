import { AppSettings } from './AppSettings';
import { AppType, currentAppType, isMeatSection } from './AppType';
import { writeText } from './deviceStorage';
import { ApiClient } from './requests/ApiClient';
import { currentServer, type ServerKind } from './requests/server';
import { leavePages } from './routing/keptPages';
import { StorageKeys } from './StorageKeys';
import { dispatch } from './store/appStore';
import { SessionActionTypes } from './store/SessionActionTypes';

/** The auctions have no server yet, so that of the section before stays in force. */
function kindOf(section: AppType = AppType.KALVA): ServerKind {
  if (section === AppType.MARKET) return 'market';
  return isMeatSection(section) ? 'meat' : currentServer().kind;
}

/** The server follows the country and the section, of which each change ends here. */
export function followServer() {
  const country = AppSettings.getCountryObj().id;
  const section = currentAppType.get();
  ApiClient.changeURL(country, section);

  const kind = kindOf(section);
  const before = currentServer();
  if (before.country !== country || before.kind !== kind) {
    dispatch({ type: SessionActionTypes.CHANGE_SERVER, data: { country, kind } });
  }
}

/** Every change of the section ends here. */
export function setAppType(appType: AppType) {
  currentAppType.set(appType);
  followServer();
  if (writeText(StorageKeys.SelectedApp, appType)) {
    dispatch({ type: SessionActionTypes.CHANGE_APP_TYPE, data: appType });
  }
}

/** The customer's own switch. Except between the meat sections, all that is open closes. */
export function switchSection(appType: AppType) {
  const current = currentAppType.get();
  const keepsPages = appType === current || [appType, current].every(isMeatSection);
  const change = () => setAppType(appType);
  if (keepsPages) change();
  else leavePages(change);
}
