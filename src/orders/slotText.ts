/*
 * Joins the two hours of a delivery into one text; a missing hour counts as an empty one.
 */
import { joinParts } from '../core/localisation/joinParts';
import { isRTL } from '../core/localisation/Localization';
import type { Order } from './records';

/**
 * Replaces the marks in upper and lower case alike.
 */
const inArabic = (time: string) => time.replace(/am/gi, 'صباحاً').replace(/pm/gi, 'مساءاً');

/** The hours of a delivery. */
export const slotText = ({ from = '', to = '' }: NonNullable<Order['time']> = {}) =>
  joinParts(isRTL ? [inArabic(from), inArabic(to)] : [from, to]);
