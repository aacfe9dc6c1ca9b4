/*
 * Serves map tiles as SVG by zoom, column and row, and answers 404 before drawing when the numbers
 * name no tile.
 */
import { Router } from 'express';

import { drawTile } from './drawTile';

export const tiles = Router();

tiles.get('/:z/:x/:y.svg', (request, response) => {
  const [zoom, column, row] = [request.params.z, request.params.x, request.params.y].map(Number);
  // Zoom 5 has 32 tiles a side, so indexes run from 0 to 31.
  const count = 2 ** zoom!;
  const exists = (index: number) => Number.isInteger(index) && index >= 0 && index < count;
  if (!Number.isInteger(zoom) || zoom! < 0 || zoom! > 20 || !exists(column!) || !exists(row!)) {
    return void response.sendStatus(404);
  }
  response
    .type('svg')
    .set('Cache-Control', 'public, max-age=86400')
    .send(drawTile(zoom!, column!, row!, request.query.lang === 'ar' ? 'ar' : 'en'));
});
