/*
 * Draws an order as a white card with two separate buttons: the larger one opens the order, the
 * smaller one its bill. Both are siblings in the card, and the bill's button is laid over the
 * first block by absolute position. The sizes at the end of the file therefore belong together
 * with the padding of OrderBlock and the height of StatusLine. Callers choose through props what
 * is told of the order and can add actions of their own below.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { disc } from '../components/buttons/disc';
import { KalvoraSVG } from '../components/icons/KalvoraSVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useWhiteBox } from '../components/whiteBox';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { slotText } from '../core/localisation/slotText';
import { pages } from '../core/routing/pages';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { OrderBlock } from './OrderBlock';
import { currentStep } from './orderSteps';
import { receiptAddress } from './receiptAddress';
import type { Order } from './records';
import { STATUS_HEIGHT, StatusLine } from './StatusLine';

/**
 * Defaults step in for props that are left out or undefined. A null beforeDate is kept, and takes
 * the box before the date away with it.
 */
interface OrderCardProps {
  order: Order;
  /** Its first product stands for the order. */
  showsName?: boolean;
  /** How many products it has. */
  showsCount?: boolean;
  /** The hours of its delivery beside the day. */
  showsTime?: boolean;
  /** Stands in the box before its date. */
  beforeDate?: ReactNode;
  /** What the way to its bill looks like. */
  bill?: ReactNode;
  /** Opens it elsewhere than above this page. */
  onPress?: () => void;
  /** What can be done with the order. */
  children?: ReactNode;
}

/** An order in a list. It opens the order, and the bill. */
export function OrderCard({
  order: { id, status, details, time, date },
  showsName = false,
  showsCount = false,
  showsTime = false,
  beforeDate = <KalvoraSVG source="DeliveryImg" />,
  bill = <BillTitle />,
  onPress,
  children,
}: OrderCardProps) {
  const { navigate } = useNavigation();
  // An order without lines has no product here. Its card then has no picture address, and with
  // showsName no title either; the number still identifies it.
  const product = details[0]?.product;
  const name = showsName ? product?.name : strings('order number');
  const number = `#${id}`;
  const step = currentStep(status)?.status;
  // Without showsTime the first entry is false, which OrderBlock skips, so the date stands alone.
  // The same parts go into the button's label.
  const when = [showsTime && slotText(time), date];

  // The button for the bill follows the one for the order, so it is painted above it and gets the
  // touches where they overlap. roomAtEnd keeps the texts of the first block out from under it.
  return (
    <View style={[useWhiteBox(), styles.card]}>
      <Touchable
        label={joinParts([name, number, step, ...when], ', ')}
        onPress={onPress ?? (() => navigate(...pages().order(id)))}
        style={styles.content}
      >
        <StatusLine status={step} />
        <OrderBlock
          picture={<Picture uri={product?.image} style={styles.picture} />}
          title={name}
          lines={[number]}
          roomAtEnd={BILL}
        />
        <OrderBlock
          picture={beforeDate && <View style={[styles.picture, styles.box]}>{beforeDate}</View>}
          title={strings('The date of application')}
          lines={when}
        />
      </Touchable>
      <Touchable
        small
        label={joinParts([strings('Bill'), number], ' ')}
        onPress={() => navigate('OrderInvoice', { uri: receiptAddress(id), orderId: id })}
        style={styles.bill}
      >
        {bill}
        {showsCount && (
          <View style={disc}>
            <Text style={styles.count}>{details.length}</Text>
          </View>
        )}
      </Touchable>
      {children}
    </View>
  );
}

const BillTitle = () => (
  <View style={styles.billTitle}>
    <Text style={styles.text}>{strings('Bill')}</Text>
    <View style={disc}>
      <KalvoraSVG source="BillIcon" />
    </View>
  </View>
);

const PADDING = 10;
const GAP = 12;
/**
 * Both the width of the bill's button and the room that the first block leaves for it. The button
 * starts 10 + 8 = 18 from the card's end and reaches to 102; the block's texts end at 10 + 8 + 84
 * = 102 as well.
 */
const BILL = 84;

/**
 * The bill's height of 78 matches the first block: a picture of 62 and a padding of 8 above and
 * below. Its top skips the card's padding, the status line and one gap, so a change to any of
 * these has to go through the constants.
 */
const styles = StyleSheet.create({
  card: { gap: GAP, padding: PADDING },
  content: { gap: GAP },
  text: { ...textStyles.text, color: myColors.textDark },
  picture: { width: 80, height: 62, borderRadius: 4 },
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: myColors.white },
  // Beside the order's name, but not inside the button that opens the order.
  bill: {
    position: 'absolute',
    top: PADDING + STATUS_HEIGHT + GAP,
    end: PADDING + 8,
    width: BILL,
    height: 78,
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 8,
  },
  billTitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { fontFamily: myfonts.Medium, fontSize: 12, color: myColors.textDarkNew },
});
