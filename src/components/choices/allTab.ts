import { strings } from '../../core/localisation/Localization';

export const ALL = 0;

/** Stands before the tabs of departments and the like, and for whatever has none. */
export const allTab = { id: ALL, name: strings('All') };
