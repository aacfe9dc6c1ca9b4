import { MarkingScroll, type MarkingScrollProps } from '../components/fields/MarkingScroll';

/** What scrolls on pages with fields, which stay clear of the keyboard. */
export const FormScroll = (props: MarkingScrollProps) => (
  <MarkingScroll automaticallyAdjustKeyboardInsets {...props} />
);
