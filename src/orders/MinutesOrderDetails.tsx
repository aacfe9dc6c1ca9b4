/*
 * Shows one running order as a scrolling page: its delivery window, its progress in steps, a map
 * of its address, and a button to the full details. The route brings just an order id; useOrder
 * turns it into an answer, and Loaded hands the order on once it is there. The sections for hours
 * and map fall away when the order lacks the data for them, while the steps and the button are
 * drawn regardless. Nothing here keeps state of its own, so what is seen follows from the order
 * alone.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { SectionTitle } from '../components/headers/SectionTitle';
import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { timeText } from '../core/localisation/slotText';
import type { ScreenProps } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import { pointOf } from '../location/pointOnMap';
import type { Order, OrderStatus } from './records';
import { around, RouteMap } from './RouteMap';
import { useOrder } from './useOrder';

/** A running order of the 30-minute section. */
export function MinutesOrderDetails({ navigation, route }: ScreenProps<'MinutesOrderDetails'>) {
  const order = useOrder(route.params.orderId);

  // push adds a new OrderDetails to the stack even if one is already below, so going back from it
  // leads to this page again.
  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.containerNew}>
      <Loaded answer={order} onBack={navigation.goBack}>
        {(loaded) => (
          <RunningOrderDetails
            order={loaded}
            onShowAll={() => navigation.push('OrderDetails', { orderId: loaded.id })}
          />
        )}
      </Loaded>
    </SafeAreaView>
  );
}

interface RunningOrderDetailsProps {
  order: Order;
  onShowAll: () => void;
}

function RunningOrderDetails({ order, onShowAll }: RunningOrderDetailsProps) {
  // The empty default lets an order with an undefined time through: from and to are then undefined
  // as well, and the section about its hours is left out. With one of the two, that one is shown
  // alone.
  const { time: { from, to } = {}, status, address, driver } = order;
  // An address without a usable point gives nothing here, and the whole map section is dropped,
  // for the map is centred on the door. The driver's point is passed on as it is found and doesn't
  // decide whether the map is shown.
  const door = pointOf(address);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {(from || to) && (
        <Section icon="ThirtyMinutesTimeIcon" title={strings('Yor Order Will be Delivered')}>
          <View style={[styles.card, styles.window]}>
            <View style={styles.times}>
              {!!from && <Time label={strings('From')} time={from} />}
              {!!to && <Time label={strings('To')} time={to} />}
            </View>
            <SVG source="ThirtyMinutesOrderDetails" />
          </View>
        </Section>
      )}
      <Section icon="ThirtyMinutesOrderStatus" title={strings('Order Status')}>
        <View style={styles.card}>
          <Steps steps={status} />
        </View>
      </Section>
      {door && (
        <Section icon="ThirtyMinutesOrderTracking" title={strings('Track Order')}>
          <View style={[styles.card, styles.map]}>
            <RouteMap
              still
              region={around(door)}
              driver={pointOf(driver)}
              address={door}
              pinned="address"
            />
          </View>
        </Section>
      )}
      <PrimaryButton title={strings('Order Details')} onPress={onShowAll} />
    </ScrollView>
  );
}

interface SectionProps {
  icon: string;
  title: string;
  children: ReactNode;
}

const Section = ({ icon, title, children }: SectionProps) => (
  <View style={styles.section}>
    <SectionTitle
      title={title}
      titleStyle={styles.title}
      before={<SVG source={icon} style={styles.icon} />}
    />
    {children}
  </View>
);

/**
 * The label's minimum width of 40 keeps the hours of both rows in one column as long as the labels
 * are no wider.
 */
const Time = ({ label, time }: { label: string; time: string }) => (
  <View style={styles.time}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.hour}>{timeText(time)}</Text>
  </View>
);

/**
 * Five columns are drawn however many steps the order has. With three steps, places 3 and 4 keep
 * an empty bubble and no text; a sixth step would not be shown.
 */
const places = [0, 1, 2, 3, 4];

/** A step fills its bubble unless it is yet to come, which some servers say of none. */
function Steps({ steps }: { steps: OrderStatus[] }) {
  // Tells the two kinds of answer apart. If one step has its mark, a missing mark means not done:
  // true, undefined, undefined fills one bubble. If no step has one, the default below turns to
  // true, and all three are filled.
  const areMarked = steps.some(({ checked }) => checked !== undefined);
  const isDone = ({ checked = !areMarked }: OrderStatus) => checked;
  return (
    <View style={styles.steps}>
      <View style={styles.dashes} />
      {places.map((place) => {
        // Undefined past the end of the list, hence the check before isDone, which takes its
        // argument apart and would throw.
        const step = steps[place];
        return (
          <View key={place} style={styles.step}>
            <View style={styles.bubble}>
              <View style={[styles.point, step && isDone(step) && styles.filled]} />
            </View>
            <Text numberOfLines={2} style={styles.status}>
              {step?.status}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The dashed line is placed from this too: its top is 32 / 2 - 1 = 15, and its borders of 1 above
 * and below make it 2 high, so it runs from 15 to 17, through the middle of the bubbles.
 */
const BUBBLE = 32;

/**
 * Later styles win over card in the arrays above, which is how map takes the padding of 16 back to
 * 0 and lets the map reach the card's edges. The dashes are out of the row's flow and come first
 * in it, so the bubbles are painted over them.
 */
const styles = StyleSheet.create({
  page: { gap: 24, padding: 16 },
  section: { gap: 12 },
  title: { fontFamily: myfonts.Medium, fontSize: 16 },
  icon: { marginEnd: 8 },
  card: { padding: 16, borderRadius: 12, backgroundColor: myColors.white },
  window: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  times: { flexShrink: 1, gap: 12 },
  time: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  label: { minWidth: 40, fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
  hour: { fontFamily: myfonts.SemiBold, fontSize: 22, color: myColors.primary },
  steps: { flexDirection: 'row', marginHorizontal: -8 },
  dashes: {
    position: 'absolute',
    top: BUBBLE / 2 - 1,
    start: 0,
    end: 0,
    // Android dashes only borders that go all round.
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: myColors.gray5,
  },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  bubble: {
    width: BUBBLE,
    height: BUBBLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUBBLE / 2,
    backgroundColor: myColors.primaryLight2,
  },
  point: { width: 14, height: 14, borderRadius: 7, backgroundColor: myColors.white },
  filled: { backgroundColor: myColors.green },
  status: {
    fontFamily: myfonts.Regular,
    fontSize: 11,
    textAlign: 'center',
    color: myColors.textDark,
  },
  map: { height: 220, padding: 0, overflow: 'hidden' },
});
