import { I18nManager } from 'react-native';

/** The direction of this run. It was fixed when the app started. */
export const startedRightToLeft = I18nManager.isRTL;

/** Takes effect when the app next starts. */
export function forceRightToLeft(on: boolean) {
  I18nManager.allowRTL(on);
  I18nManager.forceRTL(on);
}

/** Without this a phone in Arabic or Hebrew would mirror the app before Arabic is chosen in it. */
export const allowRightToLeft = (on: boolean) => I18nManager.allowRTL(on);
