/*
 * Takes a shop's rating one step at a time, either a question with stars and tags or a closing
 * comment. The owner holds the step and passes it in as questionId, while stars, tags and comment
 * live here and so outlast a change of step. A question's answer goes out without a wait and
 * SubmitComment asks the owner to move on. At the comment the panel hides, waits for the outcome
 * of what was sent, and then reports first onClose and then onFinishRating.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { StarChoice } from '../components/choices/StarChoice';
import { withSwitched } from '../components/choices/withSwitched';
import { FieldBox } from '../components/fields/FieldBox';
import { FieldInput } from '../components/fields/FieldInput';
import { BottomPanel } from '../components/modals/BottomPanel';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { after, DOUBLE_TAP } from '../core/after';
import { strings } from '../core/localisation/Localization';
import { useBusy } from '../core/requests/useBusy';
import { myfonts } from '../core/theme/myfonts';
import { myColors, useMyColors } from '../core/theme/Theme';
import type { Shop } from './records';
import { COMMENT_STEP, tagFields } from './shopRating';
import type { RatingQuestion, RatingTag } from './shopRequests';
import { useSentRatings } from './useSentRatings';

interface AddCommentModalProps {
  isVisible: boolean;
  data: readonly RatingQuestion[];
  /** The question that shows, by its place, or the comment step. */
  questionId: number;
  /** Another step follows. */
  hasMore: boolean;
  shopId: number;
  shopData?: Shop;
  /** Goes on to the next step. */
  SubmitComment?: () => void;
  /** The server has answered the last rating. */
  onFinishRating?: () => void;
  /** The panel is closed, and the server has answered what was sent. */
  onClose?: () => void;
}

/** Rates a shop question by question, and ends with a comment, whose words are Arabic in both languages. */
export function AddCommentModal({
  isVisible,
  data,
  questionId,
  hasMore,
  shopId,
  shopData,
  SubmitComment,
  onFinishRating,
  onClose,
}: AddCommentModalProps) {
  const [rating, setRating] = useState(0);
  const [tags, setTags] = useState<readonly RatingTag[]>([]);
  const [comment, setComment] = useState('');
  const { send, outcome } = useSentRatings();

  // The step is used as an index into data, so a place without an entry gives no question;
  // submitRate then takes the path that sends a comment and closes.
  const question = data[questionId];
  const isComment = questionId === COMMENT_STEP;
  // A question with an empty text, like a missing one, falls back to the general title. The same
  // title labels the stars and the group of tags.
  const title = isComment ? 'هل لديك تعليق أو مقترح' : question?.question || strings('Rate Shop');

  const selectHandler = (tag: RatingTag) => setTags(withSwitched(tags, tag));

  // While this runs, isClosing hides the panel although isVisible may still be true. The owner
  // hears of the closing only after outcome() has settled, so onClose is the place to rely on the
  // answers having been dealt with.
  const [close, isClosing] = useBusy(async () => {
    await outcome();
    onClose?.();
  });

  // Both paths start from the same shop and stars. With a question the action sends, advances and
  // ends after a short wait; without one it sends the comment, with an empty text left undefined,
  // and closes.
  const [submitRate] = useBusy(async () => {
    const answer = { shop_id: shopId, rating };
    // Clearing before sending loses nothing: tags below is still the list of this render, and the
    // setter only affects the next one. Without the reset the next question would begin with tags
    // of the last one.
    setTags([]);
    if (question) {
      // Not awaited, so the next question shows while this answer is still under way; close
      // catches up with it through outcome().
      send({ ...answer, question_id: question.id, ...tagFields(tags) });
      SubmitComment?.();
      // The second tap of a double tap is no answer to the next question.
      return after(DOUBLE_TAP);
    }
    // A comment that did not arrive is still there for another try.
    send({ ...answer, comment: comment || undefined }, () => setComment(''));
    // The stars keep their value from question to question and go out with the comment as well,
    // since answer was built before this reset.
    setRating(0);
    await close();
    // Comes after close, so onClose has already run when the owner is told that the rating is
    // finished.
    onFinishRating?.();
  });

  // Using questionId as the key of the scroll view builds it anew for each step, so a step opens
  // at its top instead of where the last one was scrolled to.
  return (
    <BottomPanel
      isVisible={isVisible && !isClosing}
      title={title}
      before={<Picture uri={shopData?.image} contentFit="cover" style={styles.logo} />}
      onClose={close}
    >
      <ScrollView
        key={questionId}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.step}
      >
        {isComment ? (
          <FieldBox style={styles.comment}>
            <FieldInput
              area
              placeholder="أضف هنا أفكارك لتحسين مستوى خدمة المتجر"
              value={comment}
              onChangeText={setComment}
              returnKeyType="done"
              style={styles.text}
            />
          </FieldBox>
        ) : (
          <StarChoice label={title} rating={rating} onChange={setRating} />
        )}
        {question && (
          <View role="group" aria-label={title} style={styles.tags}>
            {question.tags.map((tag) => (
              <Tag
                key={tag.id}
                tag={tag}
                isChosen={tags.some(({ id }) => id === tag.id)}
                onPress={() => selectHandler(tag)}
              />
            ))}
          </View>
        )}
      </ScrollView>
      <CustomButton
        title={strings(hasMore ? 'Next' : 'Add')}
        onPress={submitRate}
        style={styles.button}
      />
    </BottomPanel>
  );
}

interface TagProps {
  tag: RatingTag;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Keeps no state of its own: the modal finds out by id whether the tag is chosen and passes that
 * in with the press handler.
 */
function Tag({ tag, isChosen, onPress }: TagProps) {
  const { primary, white } = useMyColors();
  return (
    <Touchable
      small
      role="checkbox"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.tag, isChosen && { borderColor: primary, backgroundColor: primary }]}
    >
      <Text style={[styles.text, isChosen && { color: white }]}>{tag.tag}</Text>
    </Touchable>
  );
}

/**
 * These styles are made once when the module loads, so the colours of a chosen tag are laid over
 * them at render time from useMyColors.
 */
const styles = StyleSheet.create({
  logo: { width: 38, height: 38, borderRadius: 19 },
  step: { alignItems: 'center', gap: 24, paddingVertical: 24, paddingHorizontal: 20 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  tag: {
    minHeight: 40,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 20,
    backgroundColor: myColors.white,
  },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
  comment: {
    width: '100%',
    minHeight: 104,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
  },
  button: { marginTop: 4, marginBottom: 16 },
});
