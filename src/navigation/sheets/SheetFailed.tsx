import { useEffect } from 'react';
import { SheetManager } from 'react-native-actions-sheet';

import { LoadFailed } from '../../components/lists/LoadFailed';
import { BottomSheet } from '../../components/modals/BottomSheet';
import { strings } from '../../core/localisation/Localization';
import type { SheetId } from '../../core/routing/sheets';

interface SheetFailedProps {
  id: SheetId;
  onRetry: () => void;
}

/** Stands in for a sheet that can't be drawn, so that whoever waits for its answer gets one. */
export function SheetFailed({ id, onRetry }: SheetFailedProps) {
  // One that fails while it is open has already been shown.
  useEffect(() => SheetManager.get(id)?.current?.show(), [id]);

  const text = strings('This page can’t be shown right now');
  return (
    <BottomSheet id={id} label={text}>
      <LoadFailed text={text} onRetry={onRetry} />
    </BottomSheet>
  );
}
