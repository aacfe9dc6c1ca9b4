/*
 * Reads the card sent with a gift and keeps its picture as a data address, so that the order holds
 * the picture itself and needs no file beside it.
 */
import type { Request } from 'express';

import { numberIn, textIn, type SentFields } from '../sentFields';
import { pictureIn } from '../sentPicture';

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

export function readGiftCard(request: Request): GiftCard | undefined {
  const sent = request.body.gift_sticker as SentFields | null | undefined;
  // Anything but an object counts as no card. null needs the first check, as its typeof is object
  // too.
  if (!sent || typeof sent !== 'object') return undefined;
  // The picture is looked up under the full name of its form field, brackets included.
  const picture = pictureIn(request, 'gift_sticker[image]');
  return {
    receive_name: textIn(sent.receive_name),
    title: textIn(sent.title),
    description: textIn(sent.description),
    owner_name: textIn(sent.owner_name),
    video_link: textIn(sent.video_link),
    show_owner_image: numberIn(sent.show_owner_image) === 1,
    image: picture && `data:${picture.mimetype};base64,${picture.buffer.toString('base64')}`,
  };
}
