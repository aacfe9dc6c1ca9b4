import { BeVIP } from './BeVIP';

/** `BeVIP` in the shop edition. */
export const BeVIPDarvo = () => <BeVIP look="lines" />;
