/*
 * Hands the ids kept on the device to ApiClient, then replaces the emirate, region and branch in
 * the store with what the server answers. No request waits for the answer to another, so the three
 * dispatches may come in any order.
 */
import { ApiClient } from '../core/ApiClient';
import { readRecord } from '../core/deviceStorage';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { getBranch, getEmirates, getRegions } from './locationRequests';
import type { Emirate, Region } from './records';

/**
 * Number() on both sides lets an id kept as '11' match 11; a missing id becomes NaN, which equals
 * nothing, so no record is found.
 */
const withId = <T extends { id: number }>(records: T[], id: number | undefined) =>
  records.find((record) => Number(record.id) === Number(id));

/** Sends the stored emirate, area and branch again and takes their current names from the server. */
export function checkEmarahAndRegionLang() {
  const emirate = readRecord<Emirate>(StorageKeys.SelectedEmira);
  const region = readRecord<Region>(StorageKeys.SelectedRegion);
  if (!emirate) return;

  if (emirate.id) ApiClient.setEmirateId(emirate.id);
  getEmirates(({ data }) => {
    const current = withId(data, emirate.id);
    // An emirate missing from the list leaves the store as it was.
    if (current) store.dispatch({ type: SessionActionTypes.CHANGE_EMIRATE, data: current });
  });
  if (!region) return;

  if (region.id) ApiClient.setRegionId(region.id);
  getRegions(emirate.id ?? 0, ({ data }) => {
    const current = withId(data, region.id);
    if (current) store.dispatch({ type: SessionActionTypes.CHANGE_REGION, data: current });
  });
  getBranch(emirate.id ?? 0, region.id, ({ data }) => {
    if (data.id) ApiClient.setBranchId(data.id);
    store.dispatch({ type: SessionActionTypes.CHANGE_BRANCH, data });
  });
}
