/*
 * Builds the account's menu and hands it to AccountEntries to draw. Rows navigate by themselves,
 * except the language row, which calls back to the page that owns the dialog.
 */
import { useNavigation } from '@react-navigation/native';

import { AccountEntries, type AccountEntry } from './AccountEntries';

interface AccountMenuProps {
  isVip: boolean;
  onChangeLanguage: () => void;
}

/** Leads to everything that is the customer's own. */
export function AccountMenu({ isVip, onChangeLanguage }: AccountMenuProps) {
  const { navigate } = useNavigation();
  // The order here is the order on the screen. An entry marked isVip gets a badge and is also
  // subject to the filter below.
  const entries: AccountEntry[] = [
    { title: 'Favorite', icon: 'Favourite', onPress: () => navigate('Favorites') },
    {
      title: 'My saved addresses',
      icon: 'LocationKalvora',
      onPress: () => navigate('SavedAddresses'),
    },
    { title: 'My Bank Cards', icon: 'Visa', onPress: () => navigate('MyCards') },
    { title: 'Discount Coupons', icon: 'Discount', onPress: () => navigate('CouponsList') },
    {
      title: 'Zizirev Uzodovid Evudurizivi',
      icon: 'Military',
      onPress: () => navigate('Military'),
    },
    { title: 'gifts', icon: 'Gift', onPress: () => navigate('Gifts'), isVip: true },
    {
      title: 'Direct contact',
      icon: 'ConectDirect',
      onPress: () => navigate('ChatWebView'),
      isVip: true,
    },
    { title: 'Share App', icon: 'ShareApp', onPress: () => navigate('ShareAppScreen') },
    { title: 'Change the language', icon: 'Language', onPress: onChangeLanguage },
  ];

  // A member keeps all nine entries; anyone else loses gifts and direct contact and sees seven.
  return <AccountEntries entries={entries.filter((entry) => isVip || !entry.isVip)} />;
}
