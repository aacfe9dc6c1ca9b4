import Animated, { css } from 'react-native-reanimated';

import { DonePage } from '../components/DonePage';
import { SVG } from '../components/icons/SVG';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import type { ScreenProps } from '../core/routing/routes';
import { useMyColors } from '../core/theme/Theme';

/** Shown once an order has been placed, or may have been: then the customer has to look at the orders. */
export function OrderDone({ navigation, route }: ScreenProps<'OrderDone'>) {
  const { doubt } = route.params;
  const { textColorInWhiteBG } = useMyColors();

  const trackOrder = () => {
    navigation.popToTop();
    // Above the account page, to which its tab would else never lead.
    navigation.navigate(...pages().accountOrders());
  };
  const backHome = () => {
    navigation.popToTop();
    navigation.navigate(...pages().home());
  };
  const home = { title: strings('Back to home'), onPress: backHome };

  if (doubt) {
    return (
      <DonePage
        isAdvice
        title={strings('Was your order placed?')}
        text={strings(doubt)}
        ways={[{ title: strings('Orders'), onPress: trackOrder }, home]}
      />
    );
  }
  return (
    <DonePage
      title={strings('congratulations')}
      text={strings('Your order has been submitted successfully')}
      ways={[{ title: strings('track your order'), onPress: trackOrder }, home]}
    >
      <Animated.View style={drawn.drawing}>
        <SVG source="SuccessOrderDarvo" color={textColorInWhiteBG} />
      </Animated.View>
    </DonePage>
  );
}

const drawn = css.create({
  // It jumps for joy.
  drawing: {
    animationName: {
      from: { opacity: 0, transform: [{ scale: 0.4 }] },
      '60%': { opacity: 1, transform: [{ scale: 1.12 }] },
      to: { transform: [{ scale: 1 }] },
    },
    animationDuration: '0.6s',
    animationTimingFunction: 'ease-out',
  },
});
