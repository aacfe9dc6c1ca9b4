import { SheetManager, type Sheets } from 'react-native-actions-sheet';

import { endFailures } from '../failures';
import { openSheets } from './openSheets';

/** Each feature declares its sheets in its `routes.ts`: what they are opened with, and what they answer. */
export type SheetId = keyof Sheets;
type Payload<Id extends SheetId> = Sheets[Id]['payload'];
type Answer<Id extends SheetId> = Sheets[Id]['returnValue'];

/** What a sheet is drawn with. */
export interface SheetProps<Id extends SheetId> {
  sheetId: Id;
  payload: Payload<Id>;
}

/** Shows a sheet over the current screen; answers nothing when the customer just closes it. */
export async function openSheet<Id extends SheetId>(
  id: Id,
  ...[payload]: undefined extends Payload<Id> ? [Payload<Id>?] : [Payload<Id>]
): Promise<Answer<Id> | undefined> {
  // A second press would put the same sheet on top of the first.
  if (openSheets.get().some((open) => open.id === id)) return undefined;
  const sheet = { id, close: () => void closeSheet(id) };
  openSheets.set([...openSheets.get(), sheet]);
  endFailures();
  const answer = await SheetManager.show<Id>(id, { payload });
  openSheets.set(openSheets.get().filter((other) => other !== sheet));
  return answer;
}

/** Settles when the sheet has gone. */
export const closeSheet = async <Id extends SheetId>(id: Id, answer?: Answer<Id>) => {
  // One that the customer has left meanwhile would never tell.
  if (!SheetManager.getActiveSheets(id).length) return;
  await SheetManager.hide<Id>(id, { payload: answer });
};
