/*
 * Draws a coloured bar with the title of an ad and a button that opens it. If the strip is part of
 * a card that can be pressed, the title passes its presses on to the card. Otherwise the title is
 * plain text.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface AdStripProps {
  title?: string;
  /** Of the card that it belongs to, which has a button of its own for it. */
  onPress?: () => void;
  onPressShowAd: () => void;
}

/** Says which ad a conversation is about, and leads to it. */
export function AdStrip({ title, onPress, onPressShowAd }: AdStripProps) {
  // The title has to fill the room beside the button in both cases. Standing alone, the text takes
  // the flex style itself. Inside a Touchable, the Touchable takes it, as that is then the child
  // of the row.
  const name = (
    <Text numberOfLines={2} style={[textStyles.name, styles.white, !onPress && styles.title]}>
      {title}
    </Text>
  );
  // The pressable title is hidden from screen readers and from the tab key, since the card offers
  // the same action already and would be announced twice.
  return (
    <View style={styles.strip}>
      {onPress ? (
        <Touchable
          accessible={false}
          tabIndex={-1}
          role={undefined}
          onPress={onPress}
          style={styles.title}
        >
          {name}
        </Touchable>
      ) : (
        name
      )}
      <Touchable small onPress={onPressShowAd} style={styles.button}>
        <Text style={[textStyles.smallRemark, styles.white]}>
          {strings('See the advertisement')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: myColors.primary,
  },
  title: { flex: 1 },
  white: { color: '#FFFFFF' },
  button: {
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 8,
  },
});
