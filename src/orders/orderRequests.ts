/*
 * Joins each call to the server with the reader for its answer and passes the callbacks on to
 * request. An order has to be there, while the position of a driver may be missing.
 */
import { ApiClient } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { amount, anything, maybe, needed, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import { Order, type Driver } from './records';

export const getOrder = (orderId: number | string, ...done: Done<Order>) =>
  request(ApiClient.get(path`user/orders/${orderId}`), needed(Order), ...done);

/**
 * Both may be numbers, texts or missing, so whoever uses them has to convert and check them.
 */
type Position = Pick<Driver, 'lat' | 'lng'>;

/** Where the driver of an order is. */
export const getOrderLocation = (orderId: number, ...done: Done<Position | undefined>) =>
  request(
    ApiClient.post('user/track-order', { order_id: orderId }),
    maybe(record<Position>({ lat: amount, lng: amount })),
    ...done,
  );

/**
 * An empty suggestion is put into the body as it is.
 */
export const rateOrder = (
  orderId: number | string,
  rating: number,
  suggestion: string,
  ...done: Done
) =>
  request(
    ApiClient.post('user/rate-order', {
      order_id: orderId,
      rating,
      rating_suggestion: suggestion,
    }),
    anything,
    ...done,
  );
