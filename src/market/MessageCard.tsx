/*
 * Draws one conversation as a card: a strip for the ad on top, then the other person and the last
 * message. It keeps no state and leaves navigation to its two callbacks.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Portrait } from '../components/Portrait';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { textStyles } from '../core/theme/textStyles';
import { daysText } from './adRules';
import { AdStrip } from './AdStrip';

interface MessageCardProps {
  /**
   * May be missing, like the picture, message and date; the card is drawn all the same.
   */
  adTitle?: string;
  /** Whom the customer talks with. */
  senderName: string;
  imageUri?: string;
  lastMessage?: string;
  /** Of the last message. */
  date?: string;
  /**
   * Shared by the strip and the texts, so both open the conversation.
   */
  onPress: () => void;
  /**
   * Goes to the strip alone, for the way to the ad itself.
   */
  onPressShowAd: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A conversation in the list of them. */
export const MessageCard = ({
  adTitle,
  senderName,
  imageUri,
  lastMessage,
  date,
  onPress,
  onPressShowAd,
  style,
}: MessageCardProps) => (
  <View style={[whiteBox, styles.card, style]}>
    <AdStrip title={adTitle} onPress={onPress} onPressShowAd={onPressShowAd} />
    <Touchable onPress={onPress} style={styles.texts}>
      <View style={styles.person}>
        <Portrait uri={imageUri} size={27} />
        <Text style={[textStyles.name, styles.flexible]}>{senderName}</Text>
      </View>
      <View style={styles.person}>
        <Text numberOfLines={2} style={[textStyles.text, styles.flexible]}>
          {lastMessage}
        </Text>
        <Text style={textStyles.smallRemark}>{daysText(date)}</Text>
      </View>
    </Touchable>
  </View>
);

/**
 * `minWidth: 0` lets a long name or message shrink within its row in browsers, instead of pushing
 * the date out.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  texts: { gap: 10, padding: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  flexible: { flex: 1, minWidth: 0 },
});
