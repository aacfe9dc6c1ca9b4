import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { Address } from './records';

/** The name of an address, and who delivers where. */
export const addressText = ({ name, branch, region }: Address) =>
  joinParts([name, branch?.name, region?.name]);

export const streetText = ({ name, street_name }: Address) => joinParts([name, street_name]);

export const areaText = ({ branch, region }: Address) => joinParts([branch?.name, region?.name]);

export const buildingText = ({ building_number, apartment_num }: Address) =>
  joinParts(
    [
      building_number && `${strings('BuildingNumber')} ${building_number}`,
      apartment_num && `${strings('Apartment number')} ${apartment_num}`,
    ],
    ', ',
  );
