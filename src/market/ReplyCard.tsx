/*
 * Lays out one comment: the writer's portrait and name beside the age of the comment, with its
 * text below.
 */
import { StyleSheet, View } from 'react-native';

import { fullName } from '../auth/fullName';
import { Portrait } from '../components/Portrait';
import { Text } from '../components/Text';
import { textStyles } from '../core/theme/textStyles';
import { ageText } from './adRules';
import type { AdComment } from './records';

/** What somebody has written about an ad, and when. */
export const ReplyCard = ({ comment }: { comment: AdComment }) => {
  // The default covers a comment that comes without a user. The portrait and the name are then
  // read from an empty object, where reading them from undefined would throw and take the card
  // down.
  const { user = {}, created_at, review } = comment;
  return (
    <View style={styles.card}>
      <View style={styles.writer}>
        <Portrait uri={user.image} size={32} />
        <View style={styles.texts}>
          <Text style={textStyles.name}>{fullName(user)}</Text>
          <Text style={textStyles.smallRemark}>{ageText(created_at)}</Text>
        </View>
      </View>
      <Text style={textStyles.paragraph}>{review}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 8 },
  writer: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
