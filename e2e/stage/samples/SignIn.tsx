/*
 * Runs the sign-in pages in a navigator of their own, behind a home page that shows who is signed
 * in. Its buttons open the flows with the parameters that account, checkout and ads pass. The
 * customer comes from the store, so the status text follows what those flows change there.
 */
import { useEffect } from 'react';

import { restoreSession } from '../../../src/auth/session';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import type { ScreenProps } from '../../../src/core/routing/routes';
import { useAppSelector } from '../../../src/core/store/appStore';
import { loadLater } from '../../../src/navigation/later';
import type { RouteTable } from '../../../src/navigation/routes/RouteTable';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { Page } from './Page';

/**
 * `satisfies` checks the table against `RouteTable` but keeps its exact keys.
 * `ConfirmPhoneNumberVerify` and `CongratsPage` have no button on the home page, but are
 * registered so that the other pages can go on to them.
 */
const routes = {
  Home: 'hidden',
  InAppLoginStack: 'hidden',
  ConfirmPhoneNumber: 'plain',
  ConfirmPhoneNumberVerify: 'plain',
  MissingUsername: 'plain',
  VerifyCode: 'hidden',
  CongratsPage: 'hidden',
} satisfies RouteTable;

/**
 * `Home` is declared further down, which works because function declarations are hoisted. It
 * replaces the screen for that one route.
 */
const Pages = stackNavigator(routes, { screens: { Home } });

/** What account, cart and ads open of the sign-in. */
export function SignIn() {
  // The pages render before the session is restored, so the home page has to cope with having no
  // customer and then follows the store.
  useEffect(() => {
    loadLater();
    restoreSession();
  }, []);
  return <Pages />;
}

function Home({ navigation }: ScreenProps<'Home'>) {
  // Without a customer the status reads "nobody", and the two checkout buttons pass that missing
  // value on as `profileData`.
  const customer = useAppSelector(({ session }) => session.user.user);
  // Here the calling code is a string with a plus sign, unlike the form for ads below.
  const changed = { mobile: '559998877', country_code: '+971', country_symbol: 'AE' };
  // An ad wraps its codes in arrays and leaves out the plus: `ofAd('551112233')` gives mobile
  // 551112233 with callingCode ['971'] and countryCode ['AE'].
  const ofAd = (mobile: string) => ({ mobile, callingCode: ['971'], countryCode: ['AE'] });

  return (
    <Page>
      <Text role="status">
        {customer
          ? `${customer.first_name} ${customer.last_name}, ${customer.mobile}, ${customer.is_verified ? 'confirmed' : 'not confirmed'}`
          : 'nobody'}
      </Text>
      <CustomButton title="Account" onPress={() => navigation.push('InAppLoginStack')} />
      <CustomButton
        title="Number for a checkout"
        onPress={() => navigation.navigate('ConfirmPhoneNumber', { profileData: customer })}
      />
      <CustomButton
        title="Name for a checkout"
        onPress={() => navigation.navigate('MissingUsername', { profileData: customer })}
      />
      <CustomButton
        title="Changed number"
        onPress={() => navigation.navigate('VerifyCode', { prevPage: 'EDITE', data: changed })}
      />
      <CustomButton
        title="Numbers of an ad"
        onPress={() =>
          navigation.navigate('VerifyCode', {
            prevPage: 'AD',
            data: { phone: ofAd('551112233'), whatsApp: ofAd('554445566') },
          })
        }
      />
    </Page>
  );
}
