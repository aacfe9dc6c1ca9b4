import type { RatingTag } from './shopRequests';

/** The step behind the questions, where a comment can be written. The others count from 0. */
export const COMMENT_STEP = -1;

export const stepAfter = (questionId: number, questions: number) =>
  questions > questionId + 1 ? questionId + 1 : COMMENT_STEP;

/** The chosen tags as the server reads them. */
export const tagFields = (tags: readonly RatingTag[]) =>
  Object.fromEntries(tags.map(({ id }, place) => [`tag_id[${place}]`, id]));
