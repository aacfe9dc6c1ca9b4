import { heldValue } from '../heldValue';

/** A sheet that lies over the pages. */
interface OpenSheet {
  id: string;
  close: () => void;
}
export const openSheets = heldValue<readonly OpenSheet[]>([]);

export const closeSheets = () => openSheets.get().forEach(({ close }) => close());
