/*
 * Puts the parts of an address into words for the cards and lists, each function choosing its own
 * parts and leaving the joining to joinParts.
 */
import type { Named } from '../catalogue/records';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { Address } from './records';

/** What of an address is put in words. */
export type WrittenAddress = Pick<
  Address,
  'name' | 'street_name' | 'building_number' | 'apartment_num'
> & {
  /**
   * Asks for no more than a Named, so a place that isn't a full record of a branch can be written
   * too.
   */
  branch?: Named;
  region?: Named;
};

/** The name of an address, and who delivers where. */
export const addressText = ({ name, branch, region }: WrittenAddress) =>
  joinParts([name, branch?.name, region?.name]);

export const streetText = ({ name, street_name }: WrittenAddress) => joinParts([name, street_name]);

export const areaText = ({ branch, region }: WrittenAddress) =>
  joinParts([branch?.name, region?.name]);

/**
 * A label is added only where there is a number, so an address without an apartment doesn't end in
 * a bare label.
 */
export const buildingText = ({ building_number, apartment_num }: WrittenAddress) =>
  joinParts(
    [
      building_number && `${strings('BuildingNumber')} ${building_number}`,
      apartment_num && `${strings('Apartment number')} ${apartment_num}`,
    ],
    ', ',
  );
