import type { Bilingual } from '../answer';
import type { OptionSection } from './options';

/** What is true of all products of a kind. */
export interface Kind {
  options: OptionSection[];
  description?: Bilingual;
  badge?: Bilingual;
  /** Pictures beside the product's own. */
  pictures: string[];
  /** The least that is sold, and by how much it can grow. */
  quantity: { min: number; step: number };
  /** Restaurants cook it. */
  isCooked: boolean;
  /** A part of it can be given to a charity. */
  isShared: boolean;
  /** It can be sent to somebody else. */
  isGift: boolean;
  /** It comes by message or call, so that nobody delivers it. */
  isDigital: boolean;
}

export const kind = (options: OptionSection[] = [], more: Partial<Kind> = {}): Kind => ({
  options,
  pictures: [],
  quantity: { min: 1, step: 1 },
  isCooked: false,
  isShared: false,
  isGift: false,
  isDigital: false,
  ...more,
});
