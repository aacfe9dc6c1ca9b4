/*
 * Shows a panel from the bottom of the screen with an icon, a heading and a text about the digital
 * gift card. It has no state of its own: the caller says whether it is visible and is told when it
 * should close.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { BottomPanel } from '../../components/modals/BottomPanel';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors, useMyColors } from '../../core/theme/Theme';

interface GiftInfoProps {
  isVisible: boolean;
  /**
   * The caller has to turn isVisible off in here, as nothing in this component does so.
   */
  onClose?: () => void;
}

/** Explains the digital gift card. */
export function GiftInfo({ isVisible, onClose }: GiftInfoProps) {
  const { textColorInWhiteBG } = useMyColors();
  // The title is trimmed because the translation may have spaces around it.
  return (
    <BottomPanel isVisible={isVisible} title={strings('e-gift card').trim()} onClose={onClose}>
      <View style={styles.box}>
        <SVG source="QRCode" color={textColorInWhiteBG} />
        <Text role="heading" style={styles.heading}>
          {strings('Gifts in a modern way')}
        </Text>
        <Text style={styles.text}>{strings('GiftInfoText')}</Text>
      </View>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    margin: 23,
    padding: 15,
    borderWidth: 1,
    borderColor: myColors.gray6,
    borderRadius: 10,
  },
  heading: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
  text: { fontFamily: myfonts.Regular, fontSize: 14, lineHeight: 22, color: myColors.textPrimary },
});
