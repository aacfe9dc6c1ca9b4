import { createReducer, type Draft } from '@reduxjs/toolkit';

/** Turns a table of payloads by action type into the union of the actions. */
export type ActionsOf<Payloads> = {
  [Type in keyof Payloads & string]: { type: Type } & Payloads[Type];
}[keyof Payloads & string];

type Changes<State, Payloads> = {
  [Type in keyof Payloads]?: (slice: Draft<State>, payload: Payloads[Type]) => State | void;
};

/** A reducer that answers the listed action types and returns its slice untouched for all others. */
export function sliceReducer<State, Payloads>(defaults: State, changes: Changes<State, Payloads>) {
  return createReducer(defaults, (builder) => {
    for (const [type, change] of Object.entries(changes)) {
      builder.addCase(type, change as (slice: Draft<State>, action: { type: string }) => void);
    }
  });
}
