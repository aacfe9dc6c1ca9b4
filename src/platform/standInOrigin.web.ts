/** In the browser the stand-in server lies behind the page's own address. */
export const standInOrigin = process.env.EXPO_PUBLIC_STAND_IN_ORIGIN ?? window.location.origin;
