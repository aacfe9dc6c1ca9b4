import { openLink } from './openLink';
import { phoneLink } from './phoneLink';

/** Starts a call; the system may ask the customer once more. */
export const callNumber = (number: number | string) => openLink(phoneLink(number));
