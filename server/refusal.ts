import type { NextFunction, Request, Response } from 'express';

import { refuse, type Bilingual } from './answer';

/** Thrown wherever something can't be done as it was sent. */
export class Refusal extends Error {
  constructor(readonly reason: Bilingual) {
    super(reason.en);
  }
}

export function answerRefusal(
  error: unknown,
  _request: Request,
  response: Response,
  next: NextFunction,
) {
  if (error instanceof Refusal) refuse(response, 422, error.reason);
  else next(error);
}
