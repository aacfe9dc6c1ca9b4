/*
 * Has the shared file chooser offer videos; a given `capture` is passed along.
 */
import { chooseFile } from './pictures.web';

export const chooseVideo = (attributes?: { capture: string }) =>
  chooseFile({ accept: 'video/*', ...attributes });
