/** The screens by name; routes/ tells under which route names they open. */
export { CheckAddress } from '../location/CheckAddress';
export { Home } from '../home/Home';
export { Login } from '../auth/Login';
export { OnBoard } from '../start/OnBoard';
export { PushNotifactionWebView } from '../start/PushNotifactionWebView';
