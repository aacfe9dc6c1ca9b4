import { ApiClient } from '../core/ApiClient';
import { request, type Done } from '../core/request';

export const rateOrder = (
  orderId: number | string,
  rating: number,
  suggestion: string,
  ...done: Done<unknown>
) =>
  request(
    ApiClient.post('user/rate-order', {
      order_id: orderId,
      rating,
      rating_suggestion: suggestion,
    }),
    ...done,
  );
