import { strings } from '../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../core/sheets';
import { useAnswer } from '../core/useAnswer';
import { getCancelReasons } from './adRequests';
import { PickOneSheet } from './PickOneSheet';

/** Asks why an ad is removed. Nobody has to say. */
export const MarketDeleteReason = ({ sheetId }: SheetProps<'market-delete-reason'>) => (
  <PickOneSheet
    sheetId={sheetId}
    title={strings('Reason for removal')}
    entries={useAnswer(getCancelReasons)}
    textOf={({ reason }) => reason}
    onDone={(reason) => closeSheet(sheetId, reason ?? [])}
  />
);
