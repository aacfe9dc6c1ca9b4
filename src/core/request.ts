import type { ApiError, ApiResponse, Reply } from './ApiClient';
import { strings, type TextKey } from './localisation/Localization';

/** Why a request did not succeed: no answer, an HTTP error, or a refusal in the body. */
export interface Failure {
  error?: ApiError;
  /** The body of the answer, if there was one. */
  body?: Partial<ApiResponse>;
}

export type Succeeded<T> = (body: ApiResponse<T>) => void;
export type Failed = (failure: Failure) => void;
/** The callbacks that every request function takes last. */
export type Done<T> = [succeeded?: Succeeded<T>, failed?: Failed];

const isSuccess = (status: number) => status >= 200 && status <= 299;

/**
 * Hands the answer to one of the two callbacks and settles when the request has ended in any way,
 * with the body if it succeeded. Whatever the HTTP status says, a body that refuses is a refusal.
 */
export async function request<T>(
  sent: Promise<Reply<T>>,
  succeeded?: Succeeded<T>,
  failed?: Failed,
  accepted: readonly number[] = [200],
): Promise<ApiResponse<T> | undefined> {
  const reply = await sent;
  if (reply.error) {
    failed?.({ error: reply.error, body: reply.error.response?.data });
    return undefined;
  }
  const body: ApiResponse<T> | null = typeof reply.data === 'object' ? reply.data : null;
  if (!body || !accepted.includes(reply.status) || !isSuccess(Number(body.status ?? 200))) {
    failed?.({ body: body ?? undefined });
    return undefined;
  }
  try {
    succeeded?.(body);
    return body;
  } catch (error) {
    // The answer lacks what the caller needs of it.
    const message = error instanceof Error ? error.message : String(error);
    console.warn('unreadable answer:', message);
    failed?.({ error: { message }, body });
    return undefined;
  }
}

/** The same for an answer that holds a list; one without is empty. */
export const requestList = <Item>(
  sent: Promise<Reply<Item[]>>,
  succeeded?: Succeeded<Item[]>,
  failed?: Failed,
) =>
  request(
    sent,
    (body) => {
      body.data ??= [];
      if (!Array.isArray(body.data)) throw new Error('no list');
      succeeded?.(body);
    },
    failed,
  );

/** Gives a record of the server the lists that it should have; a missing one is empty. */
export function readLists<T>(record: T, ...names: (keyof T)[]) {
  for (const name of names) {
    const list = record[name];
    record[name] = (Array.isArray(list) ? list.filter(Boolean) : []) as T[keyof T];
  }
}

/** What the customer reads about a failure: the server's own words if it sent any. */
export const errorText = ({ body }: Failure, otherwise: TextKey = 'error') =>
  body?.msg || body?.message || strings(otherwise);
