import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';
import type { BackNavigation } from '../buttons/backBox';
import { SVG } from '../icons/SVG';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';
import { Touchable } from '../Touchable';
import { CommonHeader } from './CommonHeader';

interface ProductDetailsHeaderMenuProps {
  label?: string;
  navigation: BackNavigation & { navigate: (route: 'CartScreen') => void };
  /** Whether the item is a favourite. */
  like?: boolean;
  addOrDeleteProductToFav?: (change: 'ADD' | false) => void;
  onShareProduct?: () => void;
}

/** The header of a product or an ad, with the ways to the cart, to share it and to keep it. */
export const ProductDetailsHeaderMenu = ({
  label,
  navigation,
  like = false,
  addOrDeleteProductToFav,
  onShareProduct,
}: ProductDetailsHeaderMenuProps) => (
  <CommonHeader label={label} navigation={navigation}>
    <PictureButton
      source={PngImages.CartGreen}
      label={strings('Cart')}
      onPress={() => navigation.navigate('CartScreen')}
      style={styles.circle}
      imageStyle={{ width: 14.87, height: 12.21 }}
    />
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
      aria-selected={like}
      onPress={() => addOrDeleteProductToFav?.(like ? false : 'ADD')}
      style={styles.circle}
    >
      <SVG source={like ? 'FullHeart' : 'EmptyHeart'} color={myColors.red} />
    </Touchable>
  </CommonHeader>
);

const styles = StyleSheet.create({
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    marginStart: 8,
    borderRadius: 18,
    backgroundColor: myColors.white,
  },
});
