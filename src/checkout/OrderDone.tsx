import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import type { ScreenProps } from '../core/routes';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';

/** Shown once an order has been placed, or may have been: then the customer has to look at the orders. */
export function OrderDone({ navigation, route }: ScreenProps<'OrderDone'>) {
  const { isUncertain = false } = route.params;

  const trackOrder = () => {
    navigation.popToTop();
    // Above the account page, to which its tab would else never lead.
    navigation.navigate(...pages().accountOrders());
  };
  const backHome = () => {
    navigation.popToTop();
    navigation.navigate(...pages().home());
  };

  return (
    <SafeAreaView style={defultStyles.container}>
      <ScrollView contentContainerStyle={styles.page}>
        {isUncertain ? (
          <View role="alert" style={styles.texts}>
            <Text role="heading" style={[styles.text, styles.title]}>
              {strings('Was your order placed?')}
            </Text>
            <Text style={[styles.text, styles.advice]}>
              {strings('We got no answer. Please look at your orders before you order again.')}
            </Text>
          </View>
        ) : (
          <>
            <View role="alert" style={styles.texts}>
              <Text role="heading" style={[styles.text, styles.title]}>
                {strings('congratulations')}
              </Text>
              <Text style={styles.text}>
                {strings('Your order has been submitted successfully')}
              </Text>
            </View>
            <Animated.View style={drawn.drawing}>
              <SVG source="SuccessOrderDarvo" color={myColors.primary} />
            </Animated.View>
          </>
        )}
        <View style={styles.buttons}>
          <CustomButton
            title={strings(isUncertain ? 'Orders' : 'track your order')}
            onPress={trackOrder}
          />
          <CustomButton
            title={strings('Back to home')}
            onPress={backHome}
            color={myColors.primary}
            style={styles.outlined}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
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

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 16,
    padding: 16,
  },
  texts: { gap: 15 },
  text: {
    fontFamily: myfonts.Regular,
    fontSize: 30,
    lineHeight: 38,
    textAlign: 'center',
    color: myColors.black,
  },
  title: { fontFamily: myfonts.Medium, color: myColors.primary },
  advice: { fontSize: 18, lineHeight: 28 },
  buttons: { gap: 16 },
  outlined: {
    borderWidth: 1,
    borderColor: myColors.primary,
    backgroundColor: myColors.white,
  },
});
