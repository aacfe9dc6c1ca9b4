import { heldValue } from './heldValue';

/** The ids of the sheets that lie over the pages. */
export const openSheets = heldValue<readonly string[]>([]);
