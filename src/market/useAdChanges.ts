import { heldValue } from '../core/heldValue';
import { originKey, useOriginKey } from '../core/requests/server';
import { useBusy } from '../core/requests/useBusy';
import { openSheet } from '../core/routing/sheets';
import { _changeAdStatus } from './adRequests';
import type { Ad } from './records';

/** What owners have made of their ads in this run. Lists that were loaded before know nothing of it. */
const changed = heldValue<Readonly<Record<string, Ad['status']>>>({});

const keyOf = (origin: string, id: number) => [origin, id].join();

/** Whoever changes an ad offers it anew. */
export function forgetAdChange(id: number) {
  const { [keyOf(originKey(), id)]: _, ...others } = changed.get();
  changed.set(others);
}

/** Without those that their owner has removed since. */
export function useAdsLeft(ads: readonly Ad[]) {
  const origin = useOriginKey();
  const statuses = changed.useValue();
  return ads.filter(({ id }) => statuses[keyOf(origin, id)] !== 'canceled');
}

/** The state of an ad now, and how its owner changes it. */
export function useAdChanges({ id, status }: Ad, onDone?: (status: 'sold' | 'canceled') => void) {
  const key = keyOf(useOriginKey(), id);
  const current = changed.usePart((statuses) => statuses[key]) ?? status;

  const [change, isChanging] = useBusy(async (next: 'sold' | 'canceled', reason?: number) => {
    if (!(await _changeAdStatus(id, next, reason))) return;
    changed.set({ ...changed.get(), [key]: next });
    onDone?.(next);
  });

  const remove = async () => {
    const reason = await openSheet('market-delete-reason');
    if (reason !== undefined) await change('canceled', Array.isArray(reason) ? undefined : reason);
  };
  return { status: current, isChanging, markSold: () => change('sold'), remove };
}
