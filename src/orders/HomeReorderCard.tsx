/*
 * Shows an earlier order with three separate actions: the body opens its details, the bill opens
 * the receipt, and the button puts the order into the cart again. Reordering runs through useBusy,
 * which supplies the loading state; its callback then marks the cart for rendering and opens the
 * dialog that offers the way to the cart. Only isAdded is kept here, and each way out of the
 * dialog resets it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { _reOrder } from '../cart/cartRequests';
import { disc } from '../components/buttons/disc';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { KalvoraSVG } from '../components/icons/KalvoraSVG';
import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { slotText } from '../core/localisation/slotText';
import { tellFailure } from '../core/messages';
import { useAppDispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { useBusy } from '../core/useBusy';
import { AddToCartModal } from '../product/AddToCartModal';
import { receiptAddress } from './receiptAddress';
import type { Order } from './records';

interface HomeReorderCardProps {
  order: Order;
  /**
   * Leaves out the button alone; details and bill can still be opened.
   */
  noReorderButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An earlier order, which can go into the cart once more as it was. */
export function HomeReorderCard({ order, noReorderButton = false, style }: HomeReorderCardProps) {
  const { id, status, details, time, date } = order;
  const { navigate, isFocused } = useNavigation();
  const dispatch = useAppDispatch();
  const [isAdded, setIsAdded] = useState(false);
  // Asks for the focus when the answer arrives, not when the button is pressed. Whoever has moved
  // on meanwhile gets no dialog over another page, but the cart is told in either case.
  const showAdded = () => {
    setIsAdded(isFocused());
    dispatch({ type: CartActionTypes.CART_RERENDER, status: true });
  };
  // tellFailure is called as the request starts, and what it returns is handed over as the failure
  // callback.
  const [reorder, reordering] = useBusy(() => _reOrder(id, showAdded, tellFailure()));

  const slot = slotText(time);
  // Gives the large button one label instead of its scattered texts. Missing parts are filtered
  // out, so an order without a slot is read as number, status and date, with no empty place
  // between commas.
  const spoken = [`${strings('order number')} #${id}`, status?.[0]?.status, slot, date];

  // The dialog is closed first, because this card can stay mounted beneath the cart and would keep
  // it open there.
  const openCart = () => {
    setIsAdded(false);
    navigate('Cart', { screen: 'CartScreen' });
  };

  // The bill is a sibling of the large button, so each has its own press and label. Status and
  // picture come from the first entries, and optional chaining lets an order without them still be
  // drawn.
  return (
    <View style={[styles.card, style]}>
      <Touchable
        label={spoken.filter(Boolean).join(', ')}
        onPress={() => navigate('OrderDetails', { orderId: id })}
        style={styles.content}
      >
        <View style={styles.status}>
          <Text style={styles.label}>{strings('Order status')}</Text>
          <SVG source="Box" width={18} height={17} style={styles.toEnd} />
          <Text style={[styles.label, styles.green]}>{status?.[0]?.status}</Text>
        </View>
        <Block
          picture={<Picture uri={details?.[0]?.product?.image} style={styles.picture} />}
          title={strings('order number')}
          lines={[`#${id}`]}
        />
        <Block
          picture={
            <View style={[styles.picture, styles.white]}>
              <KalvoraSVG source="DeliveryImg" />
            </View>
          }
          title={strings('The date of application')}
          lines={[slot, date]}
        />
      </Touchable>
      <Touchable
        small
        onPress={() => navigate('OrderInvoice', { uri: receiptAddress(id), orderId: id })}
        style={styles.bill}
      >
        <Text style={styles.label}>{strings('Bill')}</Text>
        <View style={disc}>
          <KalvoraSVG source="BillIcon" />
        </View>
      </Touchable>
      {!noReorderButton && (
        <PrimaryButton title={strings('reorder')} loading={reordering} onPress={reorder} />
      )}
      <AddToCartModal
        isVisible={isAdded}
        name={strings('reorderProducts')}
        onGoToCart={openCart}
        onCountinueShoping={() => setIsAdded(false)}
        onClose={() => setIsAdded(false)}
      />
    </View>
  );
}

interface BlockProps {
  picture: ReactNode;
  title: string;
  /**
   * An undefined line still takes its place as an empty text, so a missing slot leaves the date in
   * the second line.
   */
  lines: (string | undefined)[];
}

/**
 * Their place serves as key, since the lines are plain texts without an id and may be equal.
 */
const Block = ({ picture, title, lines }: BlockProps) => (
  <View style={styles.block}>
    {picture}
    <View style={styles.texts}>
      <Text style={styles.label}>{title}</Text>
      {lines.map((line, index) => (
        <Text key={index} numberOfLines={1} style={styles.value}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

/**
 * Fixed heights, because the bill lies outside the flow and its position is worked out from them.
 * Text that grows does not stretch these rows.
 */
const STATUS = 28;
/**
 * Leaves 8 above and below a picture of 62, the same as the padding at the sides.
 */
const BLOCK = 78;

/**
 * The top of the bill adds the card's padding, the status row and the gap: 10 + 28 + 12 = 50,
 * where the first block begins. Its end of 18 is the card's padding of 10 plus the block's 8.
 * Changing one of these means changing the bill too. The automatic margin of toEnd pushes the box
 * and the status to the far side of their row.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: myColors.gray4,
    borderRadius: 10,
    backgroundColor: myColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  content: { gap: 12 },
  status: { height: STATUS, flexDirection: 'row', alignItems: 'center', gap: 6 },
  toEnd: { marginStart: 'auto' },
  label: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDark },
  green: { color: myColors.primary },
  block: {
    height: BLOCK,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: myColors.gray3,
  },
  picture: { width: 80, height: 62, borderRadius: 4 },
  white: { backgroundColor: myColors.white },
  texts: { flex: 1, gap: 2 },
  value: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
  // Beside the order's number, but not inside the button that opens the order.
  bill: {
    position: 'absolute',
    top: 10 + STATUS + 12,
    end: 18,
    height: BLOCK,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
});
