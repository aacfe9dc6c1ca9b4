/*
 * Draws three round buttons in a row: cart, share and favourite. Nothing is remembered here: the
 * heart shows `like` as the caller gives it, and a press merely reports the wanted change, so the
 * heart turns when the caller passes a new `like`.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { myColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';
import { Touchable } from '../Touchable';
import { CartButton } from './CartButton';

export interface ProductButtonsProps {
  navigation: Pick<Navigation, 'navigate'>;
  /** Whether it is a favourite. */
  like?: boolean;
  /**
   * Gets 'ADD' if the product is not a favourite yet, and false if it is one and should be
   * dropped. Without this function a press on the heart does nothing.
   */
  addOrDeleteProductToFav?: (change: 'ADD' | false) => void;
  onShareProduct?: () => void;
}

/** The ways to the cart, to share a product and to keep it. */
export const ProductButtons = ({
  navigation,
  like = false,
  addOrDeleteProductToFav,
  onShareProduct,
}: ProductButtonsProps) => (
  <View style={styles.row}>
    <CartButton navigation={navigation} style={styles.circle} />
    <PictureButton
      source={PngImages.Share}
      label={strings('Share')}
      onPress={onShareProduct}
      style={styles.circle}
      imageStyle={{ width: 14.58, height: 15.75 }}
    />
    <Touchable
      small
      label={strings('Favorite')}
      role="checkbox"
      aria-checked={like}
      onPress={() => addOrDeleteProductToFav?.(like ? false : 'ADD')}
      style={styles.circle}
    >
      <SVG source={like ? 'FullHeart' : 'EmptyHeart'} color={myColors.red} />
    </Touchable>
  </View>
);

/**
 * The radius is half of the 36 points of width and height, which makes the box a circle; change
 * them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: myColors.white,
  },
});
