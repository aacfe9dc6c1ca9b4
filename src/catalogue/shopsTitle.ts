import { strings } from '../core/localisation/Localization';
import { kindOf } from './departmentKinds';
import type { Department } from './records';

/** What stands above all shops of a department. */
export const shopsTitle = (department: Department) =>
  kindOf(department) === 'donation'
    ? strings('All Charities')
    : `${department.name ?? ''} (${strings('All')})`.trim();
