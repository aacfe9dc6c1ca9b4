/** Forms send texts, and anybody can send anything. */
export type SentFields = Record<string, unknown>;

export const textIn = (sent: unknown) =>
  typeof sent === 'string' || typeof sent === 'number' ? String(sent).trim() : '';

/** NaN where none was sent. */
export const numberIn = (sent: unknown) => Number(textIn(sent) || NaN);

/** A single value counts as a list of one. */
export function listIn(sent: unknown): unknown[] {
  if (typeof sent === 'object') return Object.values(sent ?? {});
  return sent === undefined ? [] : [sent];
}
