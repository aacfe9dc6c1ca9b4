/** Only Android lets an app read a message. */
export const listenForSms = (_heard: (message: string) => void) => () => {};
