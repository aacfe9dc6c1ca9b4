/*
 * Shows a question beside a switch, on a rounded card. The answer lives in the card's own state,
 * and a tap on the switch turns it over. The question is translated once per render and serves as
 * the visible text and as the switch's label.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { Switch } from '../choices/Switch';
import { Text } from '../Text';

/** For gifts to someone whose address the sender does not know. */
export function DontKnowLocation({ style }: { style?: StyleProp<ViewStyle> }) {
  // The switch starts on, and a card that is mounted anew starts on again.
  const [isOn, setIsOn] = useState(true);
  const question = strings("Don't know the recipient's address?");

  return (
    <View style={[styles.card, style]}>
      <Text style={styles.question}>{question}</Text>
      <Switch label={question} on={isOn} onChange={() => setIsOn(!isOn)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: w(333),
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: myColors.primary,
    borderRadius: 30,
    backgroundColor: myColors.white,
  },
  question: { ...textStyles.text, flex: 1 },
});
