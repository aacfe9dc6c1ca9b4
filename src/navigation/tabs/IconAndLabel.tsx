/*
 * Draws a tab's icon with its translated label below, both in the colour passed in. It returns a
 * fragment without a container, so the parent has to arrange and centre the two. The label keeps
 * to one line.
 */
import { StyleSheet } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { inTightRoom } from '../../platform/textScaling';
import type { Tab } from './tabNavigator';

/** What most tabs show. */
export const IconAndLabel = ({ tab, color }: { tab: Tab; color?: string }) => (
  <>
    <SVG source={tab.icon} width={24} height={24} color={color} />
    <Text {...inTightRoom} numberOfLines={1} style={[styles.label, { color }]}>
      {strings(tab.label)}
    </Text>
  </>
);

const styles = StyleSheet.create({ label: { fontFamily: myfonts.Regular, fontSize: 12 } });
