/** Everything that the first screen of a new customer does without; see later.tsx. */
export { Login } from '../auth/Login';
export { CheckAddress } from '../location/CheckAddress';
export { OnBoard } from '../start/OnBoard';
export { PushNotifactionWebView } from '../start/PushNotifactionWebView';
export { GlobalHosts } from './GlobalHosts';
