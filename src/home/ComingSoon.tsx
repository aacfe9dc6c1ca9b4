/*
 * Builds two home pages that show the same notice below the section switch and differ in the
 * colour of its text.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors, riruvMyColors } from '../core/theme/Theme';
import { HomePage } from './HomePage';

/**
 * Called once per page while the module loads, so each component keeps its identity between
 * renders and its colour is fixed from then on.
 */
const comingSoon = (color?: string) => () => (
  <HomePage>
    <Text style={[styles.text, { color }]}>
      {strings('This department will be available soon')}
    </Text>
  </HomePage>
);

/** The market section while it is closed, and the auctions. */
export const DarvoHomePause = comingSoon(myColors.primary);
export const AuctionHome = comingSoon(riruvMyColors.primary);

const styles = StyleSheet.create({
  text: {
    marginTop: 100,
    marginHorizontal: 16,
    fontFamily: myfonts.Medium,
    fontSize: 18,
    textAlign: 'center',
  },
});
