import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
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
