import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
import { getAdCategories } from './adRequests';
import { PickOneSheet } from './PickOneSheet';

/** Asks which department an ad belongs to. */
export const ChaooseCategoryModal = ({ sheetId, payload }: SheetProps<'ad-category'>) => (
  <PickOneSheet
    isRequired
    sheetId={sheetId}
    title={strings('Filter by main category')}
    entries={useAnswer(getAdCategories)}
    textOf={({ name }) => name}
    chosenId={payload.chosenId}
    onDone={(id) => closeSheet(sheetId, id)}
  />
);
