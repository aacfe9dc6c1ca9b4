import type { Country } from '../location/records';
import { buildSettings } from './buildSettings';

/** The one country that the server's list of served countries leaves out. */
export const UAE: Country = {
  id: 0,
  name: 'الإمارات العربيه المتحده',
  name_en: 'UAE',
  flag: buildSettings.uaeFlagUrl,
};
