/*
 * Ends the posting flow with a done page that offers two ways on: the customer's own ads or home.
 * It loads nothing and holds no state; both buttons just navigate.
 */
import { DonePage } from '../components/DonePage';
import { SVG } from '../components/icons/SVG';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import type { ScreenProps } from '../core/routing/routes';
import { darvoMyColors } from '../core/theme/Theme';

const GREY = '#474656';
const colors = {
  title: GREY,
  button: darvoMyColors.primary,
  buttonText: GREY,
  outlined: GREY,
};

/** Shown once an ad has been posted or its numbers have been confirmed. */
export function CongratsPage({ navigation }: ScreenProps<'CongratsPage'>) {
  // `initial: false` keeps the profile's first screen beneath `MyAds`, so going back from the ads
  // lands there.
  const goToMyAds = () => navigation.navigate('profile', { screen: 'MyAds', initial: false });
  // `home()` returns the arguments of `navigate` as a list, hence the spread.
  const backHome = () => navigation.navigate(...pages().home());

  return (
    <DonePage
      title={strings('congratulations')}
      text={strings('Your ad has been uploaded successfully')}
      ways={[
        { title: strings('my ads'), onPress: goToMyAds },
        { title: strings('Back to home'), onPress: backHome },
      ]}
      colors={colors}
    >
      <SVG source="CongratsCheck" />
    </DonePage>
  );
}
