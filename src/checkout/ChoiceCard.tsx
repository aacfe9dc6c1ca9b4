/*
 * Draws a row that sums up one choice and opens the place where it is made: an icon, a title with
 * an optional text at the far end, some lines below and an arrow. It holds no state, and the whole
 * card is one touchable.
 */
import { StyleSheet, View } from 'react-native';

import { BackIcon } from '../components/buttons/BackIcon';
import { KalvoraSVG } from '../components/icons/KalvoraSVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface ChoiceCardProps {
  icon: 'DeliveryImg' | 'SlaughterIcon';
  /**
   * Turns red while the choice is missing; the text at the end keeps its colour.
   */
  title: string;
  /** The order can't do without it. */
  isMissing: boolean;
  /**
   * Undefined entries are skipped, so callers can pass parts that are not chosen yet. The text is
   * also the key, so the lines of a card have to differ.
   */
  lines: (string | undefined)[];
  /**
   * Shares the row of the title and wraps below it when both don't fit.
   */
  end?: string;
  /** Opens what takes the choice. */
  onPress: () => void;
}

/** What is chosen of something that the order needs. */
export const ChoiceCard = ({ icon, title, isMissing, lines, end, onPress }: ChoiceCardProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.icon}>
      <KalvoraSVG source={icon} width={48} height={48} />
    </View>
    <View style={styles.texts}>
      <View style={styles.heading}>
        <Text style={[styles.title, isMissing && styles.missing]}>{title}</Text>
        {end && <Text style={styles.title}>{end}</Text>}
      </View>
      {lines.map(
        (line) =>
          line && (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ),
      )}
    </View>
    <BackIcon />
  </Touchable>
);

/**
 * The red of a missing choice is listed after the title style in the card, so it replaces the
 * green.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: '#F5F5F5',
    borderRadius: 8,
    backgroundColor: '#FAFAFA',
  },
  icon: { width: 48, alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  title: { ...textStyles.name, color: '#0A4C26' },
  missing: { color: myColors.red },
  line: { ...textStyles.smallRemark, color: '#525252' },
});
