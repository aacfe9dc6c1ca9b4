import type { ComponentType } from 'react';

import type { TextKey } from '../../core/localisation/Localization';

/** What a picture is given: lucide's icons take the same. */
export type ArtProps = {
  width: number;
  height: number;
  color: string;
  fill?: string;
  strokeWidth?: number;
  /** The second colour of a two-tone picture. */
  color2?: string;
};

export type Art = ComponentType<ArtProps>;

/** A picture and how it looks when the caller does not say otherwise. */
export type Drawing = {
  art: Art;
  /** A side, or width and height; 24 when not given. */
  size?: number | readonly [width: number, height: number];
  /** The app's green when not given. */
  color?: string;
  color2?: string;
  /** A colour, or true for the main one: the picked sibling of an outline. */
  fill?: string | true;
  strokeWidth?: number;
  /** The name that it has as a button. */
  label?: TextKey;
  /** It holds words that a screen reader has to say. */
  hasWords?: boolean;
};

export type Drawings = Record<string, Drawing>;
