/*
 * Takes the text of a comment or a reply and sends it with AddReview. The text and the last
 * refusal are state of this component, while the parent decides whether the panel is open. A
 * success empties the text and tells the parent, and a failure is shown above the button with the
 * text left in place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AlertText } from '../components/AlertText';
import { CustomButton } from '../components/buttons/CustomButton';
import { TextArea } from '../components/fields/TextArea';
import { BottomPanel } from '../components/modals/BottomPanel';
import { strings } from '../core/localisation/Localization';
import { errorText, isInDoubt } from '../core/requests/request';
import { useBusy } from '../core/requests/useBusy';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { AddReview, type NewComment } from './adRequests';

interface AddCommentModalProps {
  isVisible: boolean;
  /** The ad, and the comment that is answered if it is a reply. */
  about: Omit<NewComment, 'review'>;
  onClose: () => void;
  /** The server has accepted the comment. */
  onSent: () => void;
}

/** Where a comment or a reply is written. Closing it keeps what was typed. */
export function AddCommentModal({ isVisible, about, onClose, onSent }: AddCommentModalProps) {
  const [review, setReview] = useState('');
  // Messages of the app lie behind the panel.
  const [refusal, setRefusal] = useState('');
  // Compared with undefined, so the mere presence of a parent id makes it a reply. It changes only
  // the wording; the id itself travels to the server within about.
  const isReply = about.parent_id !== undefined;

  // The busy state feeds the loading look of the button while the request runs.
  const [SubmitComment, isSending] = useBusy(async () => {
    // One call does two things: it clears the refusal of the last attempt when there is text, and
    // asks for text when there is none.
    setRefusal(review ? '' : strings('Please write your comment first'));
    if (!review) return;
    // When it is unclear whether the comment arrived, the message says so instead of naming an
    // error, because sending it again could post it twice.
    await AddReview(
      { ...about, review },
      () => {
        // Emptied before the parent hears of it, so the panel opens blank the next time.
        setReview('');
        onSent();
      },
      (failure) =>
        setRefusal(
          isInDoubt(failure) ? strings('Your comment may have arrived') : errorText(failure),
        ),
    );
  });

  return (
    <BottomPanel
      isVisible={isVisible}
      title={strings(isReply ? 'add reply' : 'add a comment')}
      onClose={onClose}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TextArea
          value={review}
          onChangeText={setReview}
          placeholder={strings(isReply ? 'write a reply' : 'Write your comment')}
        />
        {!!refusal && <AlertText style={styles.refusal}>{refusal}</AlertText>}
        <CustomButton
          title={strings('Add')}
          color={darvoMyColors.buttonPrimaryText}
          loading={isSending}
          onPress={SubmitComment}
          style={styles.button}
        />
      </ScrollView>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  refusal: { ...textStyles.text, color: myColors.red },
  button: { alignSelf: 'stretch', minWidth: 0, backgroundColor: darvoMyColors.buttonPrimary },
});
