/*
 * Shows a comment and, once unfolded, the replies to it, with a button to write another. The
 * replies come from the `comment` prop alone, so a new one appears only when the parent passes an
 * updated comment, which `onSubmitReply` gives it the occasion to fetch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import type { AdComment } from './records';
import { ReplyCard } from './ReplyCard';
import { useAddComment } from './useAddComment';

interface CommentCardProps {
  comment: AdComment;
  adId: number;
  /** The server has accepted a reply. */
  onSubmitReply: () => void;
}

/** A comment, with the replies to it and the way to write one. */
export function CommentCard({ comment, adId, onSubmitReply }: CommentCardProps) {
  const { id, replies } = comment;
  const [isOpen, setIsOpen] = useState(false);
  // The id of this comment goes along as `parent_id`, which makes the new one a reply to it. After
  // it is accepted the replies unfold, so it will be in sight when it arrives. For a first reply
  // the list is still empty at that moment, hence the check of the length below.
  const reply = useAddComment({ ad_id: adId, parent_id: id }, () => {
    setIsOpen(true);
    onSubmitReply();
  });
  // Reads like "replies (3)". With none it is shown as plain text, as there is nothing to unfold.
  const count = `${strings('replies')} (${replies.length})`;

  return (
    <View style={styles.card}>
      <ReplyCard comment={comment} />
      {isOpen && replies.length > 0 && (
        <View style={styles.replies}>
          {replies.map((one) => (
            <ReplyCard key={one.id} comment={one} />
          ))}
        </View>
      )}
      <View style={styles.row}>
        {replies.length ? (
          <Touchable small aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
            <Text style={styles.link}>{isOpen ? strings('hide replies') : count}</Text>
          </Touchable>
        ) : (
          <Text style={textStyles.remark}>{count}</Text>
        )}
        <Touchable small onPress={reply.write}>
          <Text style={styles.link}>{strings('add reply')}</Text>
        </Touchable>
      </View>
      {reply.panel}
    </View>
  );
}

/**
 * The indent and the line beside the replies use start, not left, so they change sides with the
 * writing direction.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: myColors.borderLine,
  },
  replies: {
    gap: 16,
    marginStart: 16,
    paddingStart: 16,
    borderStartWidth: 2,
    borderStartColor: myColors.borderLine,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  link: { ...textStyles.name, color: darvoMyColors.textColorInWhiteBG },
});
