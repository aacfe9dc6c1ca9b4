/*
 * Answers anyone with the fixed list of VIP packages, but shows the gift store only to signed-in
 * customers, with products taken from the assortment that belongs to the request.
 */
import { Router } from 'express';

import { answer, type Bilingual } from '../answer';
import { productRecords } from '../catalogue/productRecord';
import { signedIn } from './signedIn';

export interface SamplePackage {
  id: number;
  name: Bilingual;
  price: number;
}

export const vipPackages: SamplePackage[] = [
  { id: 1, name: { en: 'One month', ar: 'شهر واحد' }, price: 49 },
  { id: 2, name: { en: 'Three months', ar: 'ثلاثة أشهر' }, price: 129 },
  { id: 3, name: { en: 'One year', ar: 'سنة كاملة' }, price: 449 },
];

export const membership = Router();

membership.get('/vip_packages', (_request, response) => answer(response, vipPackages));

membership.get('/user/vip/gift_store', signedIn, (request, response) =>
  answer(response, productRecords(request, request.assortment.giftStore)),
);
