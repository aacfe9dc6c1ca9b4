import { strings } from '../core/localisation/Localization';
import { rangeText } from '../core/localisation/rangeText';
import type { Shop } from './records';

/** How fast a shop delivers, if it says so; 0 is no time. */
export const deliveryTime = ({ thirty_min_delivery_time: minutes = 0 }: Shop) =>
  Number(minutes) !== 0 && `${rangeText(minutes)} ${strings('Min')}`;
