/*
 * Turns the card in the route's parameters into a web page and shows it in a square in the middle
 * of the screen. It reads nothing from the store, so it can show a card that hasn't been kept yet.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { screenWidth } from '../../core/theme/sizing';
import { defultStyles } from '../../core/theme/Theme';
import { WebPage } from '../../platform/WebPage';
import { giftCardPage } from './giftCardPage';

/** Shows a gift card the way its recipient will see it. */
export function GiftSticker({ route }: ScreenProps<'GiftSticker'>) {
  const title = strings('Gift Card');
  useTitle(title);

  return (
    <View style={[defultStyles.container, styles.page]}>
      <View style={styles.card}>
        <WebPage title={title} html={giftCardPage(route.params)} />
      </View>
    </View>
  );
}

/**
 * Width and height are the same, because the page is laid out as a square.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  card: { width: screenWidth, height: screenWidth },
});
