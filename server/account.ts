/*
 * Answers what a signed-in customer asks about their own account. Each route passes signedIn
 * first, which finds the customer by the bearer token, puts them on the request or ends it with a
 * 401. The handlers then read request.customer and keep what they learn in the request's world.
 */
import { Router, type NextFunction, type Request, type Response } from 'express';

import { answer, refuse } from './answer';
import type { SampleCustomer } from './world';

/**
 * Adds the field to Express's own type. It isn't optional there, so the compiler won't notice a
 * route that reads it without signedIn before it.
 */
declare module 'express-serve-static-core' {
  interface Request {
    customer: SampleCustomer;
  }
}

/** Who asks, if it is not a guest. */
export const customerOf = ({ world, headers }: Request) =>
  world.sessions.get(headers.authorization?.replace(/^Bearer /, '') ?? '');

/** Lets only signed-in customers on. */
export function signedIn(request: Request, response: Response, next: NextFunction) {
  const customer = customerOf(request);
  if (!customer) {
    return refuse(response, 401, { en: 'Please login first', ar: 'من فضلك سجل الدخول اولا' });
  }
  request.customer = customer;
  next();
}

export const account = Router();

account.get('/user/profile', signedIn, (request, response) => answer(response, request.customer));

/** Sends back the customer with the fields that were changed. */
account.post('/user/update', signedIn, (request, response) => {
  answer(response, Object.assign(request.customer, request.body));
});

account.post('/user/update_token', signedIn, (request, response) => {
  request.world.deviceTokens.set(request.customer.id, request.body.device_token);
  answer(response, null);
});

account.post('/user/notifications/clicks', signedIn, (request, response) => {
  request.world.clickedNotifications.push(request.body.notification_id);
  answer(response, null);
});
