import type { Reward } from '../_Libraries/WheelOfFortune';
import { ApiClient } from '../core/requests/ApiClient';
import { anything, id, list, maybe, needed, number, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';

/** A prize on the wheel of luck. */
export interface WheelItem extends Reward {
  promocode?: string;
}
const WheelItem = record<WheelItem>({ id });

export interface Wheel {
  wheel_items: WheelItem[];
  /** What a turn now would win. */
  winner?: WheelItem;
  /** What the customer has won already. */
  last_winner?: WheelItem;
  /** 1 if the customer may turn it now. */
  status?: number;
}
const Wheel = record<Wheel>({
  wheel_items: needed(list(WheelItem)),
  winner: maybe(WheelItem),
  last_winner: maybe(WheelItem),
  status: number,
});

export const WheelApi = {
  getWheel: (...done: Done<Wheel>) => request(ApiClient.get('wheel_of_luck'), Wheel, ...done),

  sendWinner: (wheel_id: number, ...done: Done) =>
    request(ApiClient.post('wheel_of_luck/winning', { wheel_id }), anything, ...done),
};
