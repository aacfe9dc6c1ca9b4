import type { RatingTag } from './shopRequests';

/** The step behind the questions, where a comment can be written. The others count from 0. */
export const COMMENT_STEP = -1;

export const stepAfter = (questionId: number, questions: number) =>
  questions > questionId + 1 ? questionId + 1 : COMMENT_STEP;

/** Takes the tag away if it was chosen, and puts it behind the others if not. */
export const withTagSwitched = (tags: readonly RatingTag[], tag: RatingTag) =>
  tags.some(({ id }) => id === tag.id) ? tags.filter(({ id }) => id !== tag.id) : [...tags, tag];

/** The chosen tags as the server reads them. */
export const tagFields = (tags: readonly RatingTag[]) =>
  Object.fromEntries(tags.map(({ id }, place) => [`tag_id[${place}]`, id]));
