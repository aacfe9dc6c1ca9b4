import type { NextFunction, Request, Response } from 'express';

import { languageOf, refuse } from '../answer';
import type { SampleCustomer } from './sampleCustomers';

declare module 'express-serve-static-core' {
  interface Request {
    customer: SampleCustomer;
  }
}

/** Who asks, if it is not a guest. */
export const customerOf = ({ world, headers }: Request) =>
  world.sessions.get(headers.authorization?.replace(/^Bearer /, '') ?? '');

export const loginFirst = { en: 'Please login first', ar: 'من فضلك سجل الدخول اولا' };

/** Lets only signed-in customers on. */
export function signedIn(request: Request, response: Response, next: NextFunction) {
  const customer = customerOf(request);
  if (!customer) return refuse(response, 401, loginFirst);
  request.customer = customer;
  // Pages open without the header that names it.
  if (request.get('lang')) request.world.languages.set(customer.id, languageOf(request));
  next();
}
