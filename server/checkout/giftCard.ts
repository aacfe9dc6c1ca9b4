import type { Request } from 'express';

import { Refusal } from '../refusal';
import { numberIn, textIn, type SentFields } from '../sentFields';

/** The card that comes with a gift. */
export interface GiftCard {
  receive_name: string;
  title: string;
  description: string;
  owner_name: string;
  video_link: string;
  show_owner_image: boolean;
  /** As a web page can show it. */
  image?: string;
}

export function readGiftCard({ body, files }: Request): GiftCard | undefined {
  const sent = body.gift_sticker as SentFields | undefined;
  if (typeof sent !== 'object') return undefined;
  return {
    receive_name: textIn(sent.receive_name),
    title: textIn(sent.title),
    description: textIn(sent.description),
    owner_name: textIn(sent.owner_name),
    video_link: textIn(sent.video_link),
    show_owner_image: numberIn(sent.show_owner_image) === 1,
    image: pictureIn((files ?? []) as Express.Multer.File[]),
  };
}

function pictureIn(files: Express.Multer.File[]) {
  const file = files.find(({ fieldname }) => fieldname === 'gift_sticker[image]');
  if (!file) return undefined;
  if (!file.mimetype.startsWith('image/')) {
    throw new Refusal({ en: 'Please choose a picture', ar: 'من فضلك اختر صورة' });
  }
  return `data:${file.mimetype};base64,${file.buffer.toString('base64')}`;
}
