/*
 * Browsers read a slider's numbers through ARIA attributes; `text` goes unused here.
 */
import type { SliderValue } from './roles';

export const tabRole = 'tab';

export const asSlider = ({ now, min, max }: SliderValue) =>
  ({ role: 'slider', 'aria-valuenow': now, 'aria-valuemin': min, 'aria-valuemax': max }) as const;
