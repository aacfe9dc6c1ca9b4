/*
 * Makes the ram's head a one-colour icon on a 96 by 96 box.
 */
import { solidArt } from './lineArt';
import { ramsHead } from './ramsHead';

export const logo = solidArt(ramsHead, '0 0 96 96');
