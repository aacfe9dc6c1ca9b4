import { useState } from 'react';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { path } from '../core/requests/path';
import { useAnswer } from '../core/requests/useAnswer';
import { AddCommentModal } from './AddCommentModal';
import type { Shop } from './records';
import { COMMENT_STEP, stepAfter } from './shopRating';
import { getRatingQuestions, ShopReview } from './shopRequests';

/**
 * What a page with the reviews of a shop does, whatever it looks like: where its list comes from, the
 * button that rates the shop, and the panels that the page has to draw for it.
 */
export function useShopReviews({ shopId, shop }: { shopId: number; shop?: Shop }) {
  const { data: questions = [], loading } = useAnswer(getRatingQuestions);
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  /** From the tap until the server has answered the last rating. */
  const [isRating, setIsRating] = useState(false);
  const [questionId, setQuestionId] = useState(0);
  const [timesRated, setTimesRated] = useState(0);

  const AddRating = whenSignedIn(() => setIsRating(true));

  const refreshList = () => {
    setQuestionId(0);
    setTimesRated((times) => times + 1);
  };

  return {
    reviews: { EndPoint: path`shop/get-rating/${shopId}`, readItem: ShopReview },
    /** The key of the list, which begins anew after each rating. */
    timesRated,
    rateButton: { onPress: AddRating, loading: isRating },
    panels: (
      <>
        {loginPrompt}
        <AddCommentModal
          isVisible={isRating && !loading}
          data={questions}
          questionId={questionId}
          hasMore={questionId !== COMMENT_STEP && questions.length > 0}
          shopId={shopId}
          shopData={shop}
          SubmitComment={() => setQuestionId(stepAfter(questionId, questions.length))}
          onFinishRating={refreshList}
          onClose={() => setIsRating(false)}
        />
      </>
    ),
  };
}
