import { useState } from 'react';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { AddCommentModal } from './AddCommentModal';
import type { NewComment } from './adRequests';

/** Opens the panel for a comment or a reply; the page has to draw it. Guests are asked to sign in. */
export function useAddComment(about: Omit<NewComment, 'review'>, onSent?: () => void) {
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  const [isWriting, setIsWriting] = useState(false);

  const finish = () => {
    setIsWriting(false);
    onSent?.();
  };
  return {
    write: whenSignedIn(() => setIsWriting(true)),
    panel: (
      <>
        {loginPrompt}
        <AddCommentModal
          isVisible={isWriting}
          about={about}
          onClose={() => setIsWriting(false)}
          onSent={finish}
        />
      </>
    ),
  };
}
