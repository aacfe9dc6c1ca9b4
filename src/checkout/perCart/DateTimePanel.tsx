import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { CartDelivery } from '../../cart/records';
import { AlertText } from '../../components/AlertText';
import { MainButton } from '../../components/buttons/MainButton';
import { BottomPanel } from '../../components/modals/BottomPanel';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';

interface DateTimePanelProps {
  chosen: CartDelivery;
  /** What there is to choose from is on its way. */
  isWaiting: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** Takes how and when a cart is delivered. Whatever is chosen counts at once; the button only checks it. */
export function DateTimePanel({ chosen, isWaiting, onClose, children }: DateTimePanelProps) {
  const [isChecked, setIsChecked] = useState(false);
  const missing = missingText(chosen);

  const done = () => {
    if (isWaiting) return;
    if (missing) setIsChecked(true);
    else onClose();
  };

  return (
    <BottomPanel isVisible title={strings('Delivery date and time')} onClose={onClose}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        {/* Other messages stand behind the panel. */}
        {isChecked && missing && <AlertText style={styles.missing}>{missing}</AlertText>}
        <MainButton title={strings('done')} loading={isWaiting} onPress={done} />
      </View>
    </BottomPanel>
  );
}

function missingText(chosen: CartDelivery) {
  if (!chosen.shippingMethod) return strings('Please select shipping method');
  if (!chosen.selectedDate && !chosen.selectedDay) return strings('Please select delivery date');
  return chosen.selectedTime ? undefined : strings('Please select delivery time');
}

const styles = StyleSheet.create({
  // Each choice brings more below it, which must not move what is there under the finger.
  scroll: { flexShrink: 1, height: 450 },
  content: { gap: 12, padding: 16 },
  foot: {
    gap: 12,
    padding: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
  },
  missing: { ...textStyles.text, textAlign: 'center', color: myColors.red },
});
