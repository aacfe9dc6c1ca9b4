/*
 * Writes how many plates a package includes, with the noun chosen by the leading number: for '3 -
 * 4' parseInt reads 3 and gives 'plates', while 1, or a package without plates, which counts as 0,
 * gives 'plate'.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { rangeText } from '../core/localisation/rangeText';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { CookingPackage } from './fullProduct';

/** How many plates a package fills without any on top. */
export const IncludedPlates = ({ plates = 0 }: CookingPackage) => (
  <Text style={styles.text}>
    {[
      strings('Cooking the carcass includes'),
      rangeText(plates),
      strings(parseInt(String(plates)) >= 2 ? 'plates' : 'plate'),
    ].join(' ')}
  </Text>
);

const styles = StyleSheet.create({
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
});
