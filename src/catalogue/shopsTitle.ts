import { AppConstants } from '../core/AppConstants';
import { strings } from '../core/localisation/Localization';
import type { Department } from './records';

/** What stands above all shops of a department. */
export const shopsTitle = ({ id, name = '' }: Department) =>
  id === AppConstants.donationDepartmentId
    ? strings('All Charities')
    : `${name} (${strings('All')})`.trim();
