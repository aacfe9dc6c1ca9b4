import { SheetManager } from 'react-native-actions-sheet';

import type { Sheets } from './routes';

export type SheetId = keyof Sheets;
type Payload<Id extends SheetId> = Sheets[Id]['payload'];

/** What a sheet is drawn with. */
export interface SheetProps<Id extends SheetId> {
  sheetId: Id;
  payload: Payload<Id>;
}

/** Shows a sheet over the current screen; answers nothing when the customer just closes it. */
export const openSheet = <Id extends SheetId>(
  id: Id,
  ...[payload]: undefined extends Payload<Id> ? [Payload<Id>?] : [Payload<Id>]
): Promise<Sheets[Id]['answer'] | undefined> =>
  SheetManager.show(id, { payload: payload as never });

/** Settles when the sheet has gone. */
export const closeSheet = async <Id extends SheetId>(id: Id, answer?: Sheets[Id]['answer']) => {
  // One that the customer has left meanwhile would never tell.
  if (!SheetManager.getActiveSheets(id).length) return;
  await SheetManager.hide(id, { payload: answer as never });
};
