import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../components/Text';
import { Unseen } from '../components/Unseen';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { writtenAtText } from './chatRules';

interface ChatCardProps {
  message?: string;
  date?: string;
  /** "sending" for the customer's own, "receiving" for those of the other one. */
  type?: string;
  /** Who wrote it, if not the customer. */
  writer?: string;
  style?: StyleProp<ViewStyle>;
}

/** One message, with its time on the side that is towards the other messages of its writer. */
export function ChatCard({ message, date, type, writer, style }: ChatCardProps) {
  const time = <Text style={textStyles.smallRemark}>{writtenAtText(date)}</Text>;
  const isOwn = type === 'sending';

  return (
    <View accessible style={[styles.card, type === 'receiving' && styles.received, style]}>
      <Unseen>{isOwn ? strings('You') : writer}</Unseen>
      {type === 'receiving' && time}
      <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.othersBubble]}>
        <Text style={[textStyles.paragraph, isOwn && styles.ownText]}>{message}</Text>
      </View>
      {isOwn && time}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: 4 },
  received: { alignItems: 'flex-end' },
  bubble: {
    minWidth: 88,
    maxWidth: 280,
    minHeight: 40,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  ownBubble: { borderBottomStartRadius: 0, backgroundColor: myColors.primary },
  othersBubble: { borderTopEndRadius: 0, backgroundColor: myColors.background2 },
  ownText: { color: '#FFFFFF' },
});
