import { joinParts } from './joinParts';

/** A number, or a range such as "25-30", which Arabic reads from the right. */
export const rangeText = (numbers: string | number) => joinParts(String(numbers).split(/\s*-\s*/));
