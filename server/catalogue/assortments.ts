/*
 * Ties each server name to what it sells: the four meat servers share one object, while the
 * market's are built per country on loading.
 */
import type { ServerName } from '../books';
import { goods } from '../market/goods/assortment';
import { meat } from '../meat/assortment';
import type { Assortment } from './assortment';

export const assortments: Record<ServerName, Assortment> = {
  'meat/uae': meat,
  'meat/oman': meat,
  'meat/saudi': meat,
  'meat/kuwait': meat,
  'market/uae': goods('uae'),
  'market/oman': goods('oman'),
  'market/saudi': goods('saudi'),
};
