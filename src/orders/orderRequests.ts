import { ApiClient } from '../core/ApiClient';
import { anything } from '../core/readers';
import { request, type Done } from '../core/request';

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
