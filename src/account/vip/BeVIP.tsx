/*
 * Shows signed-in customers what a membership brings and lets them buy one, while guests get
 * GuestPage instead. BeVIP decides between the two and passes the look on to Offer, which takes
 * its styles, colour and button from the looks table. Offer asks for the packages and hands the
 * whole answer to PackageModal, which it opens and closes through isChoosing. The package that
 * comes back from there leads on to VIPPaymentWebView by its id.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../../auth/customer';
import { GuestPage } from '../../auth/GuestPage';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import type { Navigation } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { defultStyles, myColors } from '../../core/theme/Theme';
import { AccountPage } from '../AccountPage';
import { getPackages } from '../accountRequests';
import { PackageModal } from './PackageModal';

/**
 * Titles and texts are keys for strings(), translated at rendering. The icon is also the React key
 * of its row, so no two benefits may share one. With `as const` each icon keeps its literal type
 * instead of widening to string.
 */
const benefits = [
  {
    icon: 'VipSpecialDiscount',
    title: 'Special Discounts',
    text: 'Get special discounts for premium users only',
  },
  { icon: 'VipFastDelivery', title: 'Express delivery', text: 'Get Free Express Delivery' },
  {
    icon: 'VipSpecialServices',
    title: 'Seasonal special services',
    text: 'Possibility to order even after the number is full',
  },
  {
    icon: 'VipDirectContact',
    title: 'Direct contact',
    text: 'Contact us through live chat',
  },
  {
    icon: 'VipMorePoints',
    title: 'More points',
    text: 'Get more points each time you make an order',
  },
] as const;

/**
 * The type of look follows the keys of looks, so a new entry there can be passed here at once.
 */
interface BeVIPProps {
  /** The meat section has cards on a grey page, the shop edition lines on a white one. */
  look?: keyof typeof looks;
}

/** Sells the membership. */
export function BeVIP({ look = 'cards' }: BeVIPProps) {
  // Offer is a component of its own so that its hooks, the request for packages among them, run
  // for signed-in customers and not for guests.
  const isSignedIn = !!useCustomer();
  useTitle(strings('Become a Premium customer!'));
  return isSignedIn ? <Offer look={look} /> : <GuestPage />;
}

/**
 * Gets look as required, since BeVIP has already filled in 'cards' where none was given.
 */
function Offer({ look }: Required<BeVIPProps>) {
  const navigation = useNavigation<Navigation>();
  // Changes the headline and hides the line below it; the benefits and the button stay the same
  // for members. A missing value counts as not being a member.
  const isVip = useCustomer()?.is_vip;
  const packages = useAnswer(getPackages);
  const [isChoosing, setIsChoosing] = useState(false);
  // Button needs its capital letter, or JSX would take it for a built-in element.
  const { ground, banner, benefit, color, Button } = looks[look];

  return (
    <AccountPage style={ground}>
      <View style={[styles.banner, banner]}>
        <SVG source="VIPBanner" color={color} />
        <View>
          <Text role="heading" style={styles.headline}>
            {strings(isVip ? 'You are a special customer' : 'Become a Premium customer!')}
          </Text>
          {!isVip && <Text style={styles.headline}>{strings('And get a lot of benefits')}</Text>}
        </View>
      </View>
      {benefits.map(({ icon, title, text }) => (
        <View key={icon} style={[styles.benefit, benefit]}>
          <SVG source={icon} color={color} />
          <View style={styles.texts}>
            <Text style={styles.title}>{strings(title)}</Text>
            <Text style={styles.text}>{strings(text)}</Text>
          </View>
        </View>
      ))}
      <Button title={strings('Subscribe now')} onPress={() => setIsChoosing(true)} />
      <PackageModal
        isVisible={isChoosing}
        packages={packages}
        onClose={() => setIsChoosing(false)}
        onPressSubscribe={({ id }) => {
          // The panel is closed before leaving. Otherwise isChoosing would still be true on this
          // page when the customer comes back from the payment.
          setIsChoosing(false);
          navigation.navigate('VIPPaymentWebView', { packageId: id });
        }}
      />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 16 },
  reversed: { flexDirection: 'column-reverse', padding: 16 },
  headline: {
    fontFamily: myfonts.SemiBold,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: myColors.textDarkNew,
  },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { padding: 16 },
  line: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: myColors.cardBorder },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.textDarkNew },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
});

/**
 * Has to stand below styles, whose entries it reads while the module loads; the components above
 * read it later, when they render. Both looks need the same keys, because Offer takes all five
 * without checking. An undefined ground, banner or colour adds nothing of its own.
 */
const looks = {
  cards: {
    ground: undefined,
    banner: undefined,
    benefit: [whiteBox, styles.card],
    color: undefined,
    Button: PrimaryButton,
  },
  lines: {
    ground: defultStyles.container,
    banner: [whiteBox, styles.reversed],
    benefit: styles.line,
    color: myColors.blue2,
    Button: CustomButtonDarvo,
  },
};
