/*
 * Decides on the server which prize a player's wheel stops on next. The first route sends the
 * slices, the coming winner and whether a turn is left today. The second records the prize that
 * was won, and that record moves the next winner on. The book of the request keeps one record per
 * player, the latest.
 */
import dayjs from 'dayjs';
import { Router, type Request } from 'express';

import { customerOf } from './account/signedIn';
import { answer } from './answer';
import { findCode } from './checkout/promoCodes';
import { pictureAddress } from './pictureAddress';
import { Refusal } from './refusal';

const prize = (id: number, promocode: string, picture: string, ...colors: [string, string]) => ({
  id,
  promocode,
  picture,
  colors,
});

/** Clockwise, as they stand on the wheel. */
const prizes = [
  prize(1, 'LUCK5', 'products/hay.webp', '#17723B', '#FFFFFF'),
  prize(2, 'LUCK20', 'products/saddle.webp', '#FFF3DC', '#0B4C24'),
  prize(3, 'LUCK10', 'camelMarket.png', '#F2C14E', '#3B2A00'),
  prize(4, 'LUCK25', 'products/gift-box.webp', '#C9433F', '#FFFFFF'),
  prize(5, 'LUCK15', 'products/feather-toy.webp', '#FFF3DC', '#0B4C24'),
  prize(6, 'LUCK30', 'cowMarket.png', '#F2C14E', '#3B2A00'),
];

function prizeRecord(
  request: Request,
  { id, promocode, picture, colors }: (typeof prizes)[number],
) {
  // Each prize needs a code that `findCode` knows; taking the percentage from it keeps the slice
  // in step with the discount.
  const { percentage } = findCode(promocode)!;
  const [bg_color, text_color] = colors;
  return {
    id,
    title: { en: `${percentage}% off`, ar: `خصم ${percentage}%` },
    sub_title: { en: 'Your next order', ar: 'على طلبك القادم' },
    icon: pictureAddress(request, picture),
    bg_color,
    text_color,
    promocode,
  };
}

/** Guests share one turn. */
const playerOf = (request: Request) => customerOf(request)?.id ?? 0;

export const wheelOfLuck = Router();

/** Everybody may turn it once a day, for another prize each time. */
wheelOfLuck.get('/wheel_of_luck', (request, response) => {
  const last = request.book.luck.get(playerOf(request));
  // Without a record this is -1, which makes the winner (-1 + 4) % 6 = 3, `LUCK25`, and leaves no
  // last winner. From there the places go 1, 5, 3 and so on, so the same prize does not come twice
  // running.
  const lastPlace = prizes.findIndex(({ id }) => id === last?.prize);
  const records = prizes.map((one) => prizeRecord(request, one));

  // Status 1 means that a turn is left. It comes back with the next calendar day, not after 24
  // hours.
  answer(response, {
    wheel_items: records,
    winner: records[(lastPlace + 4) % prizes.length],
    last_winner: records[lastPlace] ?? null,
    status: last && dayjs().isSame(last.wonAt, 'day') ? 0 : 1,
  });
});

wheelOfLuck.post('/wheel_of_luck/winning', (request, response) => {
  const won = prizes.find(({ id }) => id === Number(request.body.wheel_id));
  if (!won) throw new Refusal({ en: 'There is no such prize', ar: 'لا توجد هذه الجائزة' });
  request.book.luck.set(playerOf(request), { prize: won.id, wonAt: new Date() });
  answer(response, null);
});
