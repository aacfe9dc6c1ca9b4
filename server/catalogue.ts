/*
 * Answers with the departments of the section that the server's name selects, each with the
 * address of its picture instead of the name.
 */
import { Router, type Request } from 'express';

import { answer } from './answer';
import { departments } from './departments';
import { pictureAddress } from './pictureAddress';

export const catalogue = Router();

export function departmentRecords(request: Request) {
  // Without market at the start of its name, a server gets the meat departments.
  const section = request.server.startsWith('market') ? 'market' : 'meat';
  return departments[section].map(({ picture, ...fields }) => ({
    ...fields,
    image: pictureAddress(request, picture),
  }));
}

catalogue.get('/categories', (request, response) => answer(response, departmentRecords(request)));
