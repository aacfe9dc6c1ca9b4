/*
 * Shows a bottom panel with the instalment service's sign, a title and a description, all in the
 * app's language except the sign. It keeps no state: the parent decides through isVisible whether
 * it is open.
 */
import { Image, StyleSheet, View } from 'react-native';

import { BottomPanel } from '../components/modals/BottomPanel';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface TamaraInfoProps {
  isVisible: boolean;
  /**
   * Has to set isVisible to false in the parent, as nothing here hides the panel by itself.
   */
  onClose?: () => void;
}

/** Says that a shop takes instalments. */
export const TamaraInfo = ({ isVisible, onClose }: TamaraInfoProps) => (
  <BottomPanel isVisible={isVisible} title={strings('TamaraInfoHeader')} onClose={onClose}>
    <View style={styles.card}>
      <Image source={PngImages.Tamara} style={styles.sign} accessible={false} />
      <Text style={styles.title}>{strings('TamaraInfoTitle')}</Text>
      <Text style={styles.text}>{strings('TamaraInfoDesc')}</Text>
    </View>
  </BottomPanel>
);

/**
 * The sign is fitted whole into its 85 by 12 box by contain, so its proportions are kept.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    margin: 20,
    padding: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
  },
  sign: { width: 85, height: 12, resizeMode: 'contain' },
  title: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.primary },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
});
