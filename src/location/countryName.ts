/*
 * Gives the name for right-to-left languages, otherwise name_en where present.
 */
import { isRTL } from '../core/localisation/Localization';
import type { Country } from './records';

export const countryName = ({ name, name_en = name }: Country) => (isRTL ? name : name_en);
