import { Router, type Request } from 'express';

import { signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { pictureAddress } from '../pictureAddress';
import { Refusal } from '../refusal';
import { numberIn } from '../sentFields';

/** A bank card as it is kept: nobody can pay with it elsewhere. */
export interface SampleCard {
  id: number;
  customer: number;
  /** The masked number. */
  card: string;
  type: 'Credit' | 'Debit';
}

export const sampleCards: SampleCard[] = [
  { id: 1, customer: 1, card: '**** 4821', type: 'Credit' },
  { id: 2, customer: 1, card: '**** 3307', type: 'Debit' },
];

export const masked = (number: string) => `**** ${number.slice(-4)}`;

export const ownCards = (request: Request) =>
  request.world.cards
    .filter(({ customer }) => customer === request.customer.id)
    .map(({ id, card, type }) => ({
      id,
      card,
      type,
      imageUri: pictureAddress(request, 'cards/bank-card.svg'),
    }));

export function ownCard({ world, customer }: Request, sentId: unknown) {
  const card = world.cards.find(
    ({ id, customer: owner }) => id === numberIn(sentId) && owner === customer.id,
  );
  if (card) return card;
  throw new Refusal({ en: 'This card is no longer saved', ar: 'هذه البطاقة لم تعد محفوظة' });
}

export const savedCards = Router();

savedCards.get('/user/cards', signedIn, (request, response) => answer(response, ownCards(request)));

savedCards.post('/user/cards/delete', signedIn, (request, response) => {
  const { world, body } = request;
  const deleted = ownCard(request, body.card_id);
  world.cards = world.cards.filter((card) => card !== deleted);
  answer(response, null);
});
