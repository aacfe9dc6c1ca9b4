import { I18nManager } from 'react-native';

const key = 'layout-direction';

export const startedRightToLeft = localStorage.getItem(key) === 'rtl';

// The browser's I18nManager knows no direction, but libraries ask it for one.
Object.assign(I18nManager, { isRTL: startedRightToLeft });
// Dialogs hang outside the app's own root, where only the page's direction reaches them.
document.documentElement.dir = startedRightToLeft ? 'rtl' : 'ltr';
document.documentElement.lang = startedRightToLeft ? 'ar' : 'en';

export const forceRightToLeft = (on: boolean) => localStorage.setItem(key, on ? 'rtl' : 'ltr');

/** The browser never mirrors the app by itself. */
export const allowRightToLeft = (_on: boolean) => {};
