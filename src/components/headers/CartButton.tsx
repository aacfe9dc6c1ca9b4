/*
 * Draws a picture button that opens the cart. `pages()` is asked at the moment of the press, not
 * while drawing, and its result is spread into the arguments of `navigate`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { pages } from '../../core/routing/pages';
import type { Navigation } from '../../core/routing/routes';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';

interface CartButtonProps {
  /**
   * Just `navigate` is needed, so any object that has it will do.
   */
  navigation: Pick<Navigation, 'navigate'>;
  style: StyleProp<ViewStyle>;
}

/** The way to the cart of the section in force. */
export const CartButton = ({ navigation, style }: CartButtonProps) => (
  <PictureButton
    source={PngImages.CartGreen}
    label={strings('Cart')}
    onPress={() => navigation.navigate(...pages().cart())}
    style={style}
    imageStyle={{ width: 14.87, height: 12.21 }}
  />
);
