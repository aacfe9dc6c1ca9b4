/*
 * Opens the browser's file chooser for a picture or PDF, and rejects other types.
 */
import { chooseFile } from './pictures.web';

export const chooseDocument = () => chooseFile({ accept: 'image/*,application/pdf' });
