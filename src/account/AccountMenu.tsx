import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackIcon } from '../components/buttons/BackIcon';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { strings, type TextKey } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface Entry {
  title: TextKey;
  icon: string;
  onPress: () => void;
  /** Only members have it. */
  isVip?: boolean;
}

interface AccountMenuProps {
  isVip: boolean;
  onChangeLanguage: () => void;
}

/** Leads to everything that is the customer's own. */
export function AccountMenu({ isVip, onChangeLanguage }: AccountMenuProps) {
  const { navigate } = useNavigation();
  const entries: Entry[] = [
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

  return (
    <View style={whiteBox}>
      {entries
        .filter((entry) => isVip || !entry.isVip)
        .map((entry, index) => (
          <Fragment key={entry.title}>
            {index > 0 && <View style={styles.line} />}
            <MenuRow {...entry} />
          </Fragment>
        ))}
    </View>
  );
}

interface MenuRowProps extends Entry {
  color?: string;
}

export const MenuRow = ({ title, icon, onPress, isVip = false, color }: MenuRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <SVG source={icon} width={22} height={22} color={color} />
    <Text style={[styles.title, !!color && { color }]}>{strings(title)}</Text>
    {isVip && <Text style={styles.vip}>VIP</Text>}
    <View style={styles.arrow}>
      <BackIcon color={color} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: myColors.borderLine },
  title: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 14, color: myColors.black3 },
  vip: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: myfonts.SemiBold,
    fontSize: 11,
    color: myColors.black3,
    backgroundColor: myColors.yellow,
  },
  arrow: { marginStart: 'auto' },
});
