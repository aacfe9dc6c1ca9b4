import type { SavedNumber } from '../../src/components/fields/CustomInputMarket';
import type { Bilingual } from '../answer';
import type { Point } from '../places';
import type { Animal } from './animals';
import type { Answers } from './fields';

/** What people write has one language, sample texts have both. */
export type Text = Bilingual | string;

export interface Comment {
  id: number;
  /** Of a customer or of one of the other people. */
  user: number;
  created_at: string;
  review: Text;
  replies: Comment[];
}

export interface SampleAd {
  id: number;
  /** Who posted it. */
  user: number;
  animal: Animal;
  state: 'pending' | 'published' | 'sold' | 'canceled';
  cancelReason?: number;
  isSoldByApp?: boolean;
  isFeatured?: boolean;
  name: Text;
  description: Text;
  /** 0 if it is to be asked for. */
  price: number;
  created_at: string;
  /** The main one first. */
  pictures: string[];
  video?: string;
  answers: Answers;
  /** The name of the farm or market where it stands. */
  place?: Text;
  region: number;
  point?: Point;
  mobile?: SavedNumber;
  whatsapp?: SavedNumber;
  allowsChat: boolean;
  views: number;
  comments: Comment[];
}
