import { strings } from '../core/localisation/Localization';
import type { Address } from './records';

const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' - ');

/** The name of an address, and who delivers where. */
export const addressText = ({ name, branch, region }: Address) =>
  joined(name, branch?.name, region?.name);

export const streetText = ({ name, street_name }: Address) => joined(name, street_name);

export const areaText = ({ branch, region }: Address) => joined(branch?.name, region?.name);

export const buildingText = ({ building_number, apartment_num }: Address) =>
  [
    building_number && `${strings('BuildingNumber')} ${building_number}`,
    apartment_num && `${strings('Apartment number')} ${apartment_num}`,
  ]
    .filter(Boolean)
    .join(', ');
