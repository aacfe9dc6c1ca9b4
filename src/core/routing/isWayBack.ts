/** Whether a navigation action leaves a page for one before it. */
export const isWayBack = ({ type }: { type: string }) =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type);
