/** The code stands between the first ": " of a message and the full stop after it. */
export const codeInSms = (message: string) => message.split(': ')[1]?.split('.')[0] ?? '';
