/** The screens by name; routes/ tells under which route names they open. */
export { AddNewAdderess } from '../location/AddNewAdderess';
export { ChangeDelivery } from '../location/ChangeDelivery';
export { CheckAddress } from '../location/CheckAddress';
export { ChooseArea } from '../location/ChooseArea';
export { ChooseAreaAfterMap } from '../location/ChooseAreaAfterMap';
export { ChooseCountry } from '../location/ChooseCountry';
export { ChooseEmiraAfterMap } from '../location/ChooseEmiraAfterMap';
export { ChooseMapLocation } from '../location/ChooseMapLocation';
export { GetLoactionFromMap } from '../location/GetLoactionFromMap';
export { Home } from '../home/Home';
export { Login } from '../auth/Login';
export { OnBoard } from '../start/OnBoard';
export { PushNotifactionWebView } from '../start/PushNotifactionWebView';
export { SavedAddresses } from '../location/SavedAddresses';
