import { StyleSheet, View } from 'react-native';

import { useIsMarket } from '../../core/AppType';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';

/** The mark of a row that can be chosen: a ring, which is filled when it is. The market ticks it. */
export function RadioRing({ checked }: { checked: boolean }) {
  if (!useIsMarket())
    return <View style={styles.ring}>{checked && <View style={styles.dot} />}</View>;
  return (
    <View style={[styles.ring, styles.market, checked && { borderColor: blue }]}>
      {checked && <SVG source="Check2" width={14} height={14} color={blue} />}
    </View>
  );
}

const blue = darvoMyColors.textColorInWhiteBG;

const styles = StyleSheet.create({
  ring: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: myColors.primary,
    borderRadius: 7,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: myColors.primary },
  market: { width: 20, height: 20, borderColor: myColors.gray5, borderRadius: 10 },
});
