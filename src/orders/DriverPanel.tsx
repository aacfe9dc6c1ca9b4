/*
 * Draws one row with the driver's initials and name and, if known, the delivery time. The number
 * shows and can be tapped only if the caller allows it and there is one; otherwise the same texts
 * stand in a plain view.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { slotText } from '../core/localisation/slotText';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { callNumber } from '../platform/callNumber';
import { initials } from './initials';
import type { Driver, OrderTime } from './records';

interface DriverPanelProps {
  /**
   * May be left out: the row then draws without a name and cannot be tapped.
   */
  driver?: Driver;
  /**
   * Without a text for it, the whole column on the right is left out, heading included.
   */
  time?: OrderTime;
  /** Shows his number, which a tap calls. */
  canBeCalled: boolean;
}

/** Who brings an order, and when. */
export function DriverPanel({
  driver: { name, mobile } = {},
  time,
  canBeCalled,
}: DriverPanelProps) {
  const slot = slotText(time);
  // Shared by the touchable and the plain form, so both look alike. The double negation turns an
  // empty number into false, because React Native does not accept a bare string outside a Text.
  const texts = (
    <>
      <Text style={styles.text}>{name}</Text>
      {canBeCalled && !!mobile && <Text style={styles.green}>{joinParts([mobile])}</Text>}
    </>
  );

  // The spoken label names the action, the driver and the number, which the visible texts do not
  // say as a whole. Checking mobile here also assures the compiler that callNumber gets a string.
  return (
    <View style={styles.row}>
      <View style={styles.who}>
        <View style={styles.disc}>
          <Text allowFontScaling={false} style={styles.letters}>
            {initials(name)}
          </Text>
        </View>
        {canBeCalled && mobile ? (
          <Touchable
            label={`${strings('Call {{name}}', { name: name ?? '' })} ${mobile}`}
            onPress={() => callNumber(mobile)}
            style={styles.driver}
          >
            {texts}
          </Touchable>
        ) : (
          <View style={styles.driver}>{texts}</View>
        )}
      </View>
      {!!slot && (
        <View style={styles.time}>
          <Text style={styles.text}>{strings('Delivery Time')}</Text>
          <Text style={styles.green}>{slot}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The radius of 22 is half of 44 and makes the disc round. Only the driver's side stretches, so a
 * long name gives way to the time.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 16 },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: myColors.primaryLight2,
  },
  letters: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.green },
  driver: { flex: 1, minHeight: 46, justifyContent: 'center', gap: 2 },
  // The hours stay on one line.
  time: { alignItems: 'flex-end', justifyContent: 'center', gap: 2 },
  text: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
  green: { fontFamily: myfonts.Medium, fontSize: 12, color: myColors.green },
});
