/*
 * Shows a bottom panel with a switch for keeping the card and a button that completes the order.
 * The switch's state is held here and handed out twice: to the children function at each render,
 * and to completeOrder when the button is pressed.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { MainButton } from '../../components/buttons/MainButton';
import { Switch } from '../../components/choices/Switch';
import { BottomPanel } from '../../components/modals/BottomPanel';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';

export interface CardPanelProps {
  isVisible: boolean;
  onClose?: () => void;
}

interface SaveCreditCardModalProps extends CardPanelProps {
  /**
   * Optional, and so is children: without them the button does nothing and the panel shows just
   * the switch and the button.
   */
  completeOrder?: (saveCard: boolean) => void;
  /** What else there is to choose. */
  children?: (saveCard: boolean) => ReactNode;
}

/** Asks whoever pays with a new card whether it is to be kept. The answer stays while it is hidden. */
export function SaveCreditCardModal({
  isVisible,
  onClose,
  completeOrder,
  children,
}: SaveCreditCardModalProps) {
  // Starts on, so a press without touching the switch calls completeOrder(true). Unmounting the
  // component, unlike hiding it, brings the answer back to true.
  const [saveCard, setSaveCard] = useState(true);
  const question = strings('Save card for next time');

  return (
    <BottomPanel isVisible={isVisible} title={strings('Choose payment method')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        {children?.(saveCard)}
        <Switch
          label={question}
          on={saveCard}
          onChange={() => setSaveCard(!saveCard)}
          style={styles.question}
        >
          <Text style={styles.text}>{question}</Text>
        </Switch>
        <MainButton
          title={strings('Complete the order')}
          onPress={() => completeOrder?.(saveCard)}
        />
      </ScrollView>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  question: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...textStyles.row, flex: 1 },
});
