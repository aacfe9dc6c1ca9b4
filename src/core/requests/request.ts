import { strings, type TextKey } from '../localisation/Localization';
import type { ApiError, ApiResponse, Reply } from './ApiClient';
import type { Read } from './readers';

/** Why a request did not succeed: no answer, an HTTP error, a refusal, or an answer without its data. */
export interface Failure {
  error?: ApiError;
  /** Of an answer that is no HTTP error. */
  status?: number;
  /** The body of the answer, if there was one. */
  body?: Partial<ApiResponse>;
}

export type Succeeded<T> = (body: ApiResponse<T>) => void;
export type Failed = (failure: Failure) => void;
/** The callbacks that every request function takes last. */
export type Done<T = unknown> = [succeeded?: Succeeded<T>, failed?: Failed];

/** For requests that some servers answer as if they always made something new. */
export const okOrCreated = [200, 201];

/**
 * Reads the answer, hands it to one of the two callbacks and settles when the request has ended in any
 * way, with the body if it succeeded.
 */
export async function request<T>(
  sent: Promise<Reply>,
  read: Read<T>,
  succeeded?: Succeeded<T>,
  failed?: Failed,
  accepted: readonly number[] = [200],
): Promise<ApiResponse<T> | undefined> {
  const { body, failure } = readReply(await sent, read, accepted);
  if (body) react(succeeded, body);
  else react(failed, failure);
  return body;
}

type Outcome<T> =
  { body: ApiResponse<T>; failure?: undefined } | { body?: undefined; failure: Failure };

const isSuccess = (status: number) => status >= 200 && status <= 299;

/** Whatever the HTTP status says, a body that refuses is a refusal. */
function readReply<T>(reply: Reply, read: Read<T>, accepted: readonly number[]): Outcome<T> {
  const { error } = reply;
  if (error) return { failure: { error, body: error.response?.data } };
  const body = typeof reply.data === 'object' ? reply.data : null;
  if (!body || !accepted.includes(reply.status) || !isSuccess(Number(body.status ?? 200))) {
    return { failure: { status: reply.status, body: body ?? undefined } };
  }
  try {
    return { body: { ...body, data: read(body.data ?? undefined) } };
  } catch (reason) {
    const { message } = reason as Error;
    console.warn('unreadable answer:', message);
    return { failure: { error: { message }, body } };
  }
}

/** A mistake of ours in what follows an answer changes nothing about how the request has ended. */
function react<Value>(callback: ((value: Value) => void) | undefined, value: Value) {
  try {
    callback?.(value);
  } catch (error) {
    console.error('after an answer:', error);
  }
}

/**
 * Whether nobody knows what the request has done: there is no answer, or none that says so, or the server
 * broke down, maybe after its work.
 */
export function isInDoubt({ error, body }: Failure) {
  const status = error ? error.response?.status : body?.status;
  return status === undefined || Number(status) >= 500;
}

/** What the customer reads about a failure: the server's own words if it sent any. */
export function errorText({ error, body }: Failure, otherwise: TextKey = 'error') {
  // What refuses a request for its size has no words for customers.
  if (error?.response?.status === 413) return strings('This is too large to send');
  const words = [body?.msg, body?.message].find((sent) => sent && typeof sent === 'string');
  return words ?? strings(otherwise);
}
