import { AppSettings } from '../core/AppSettings';
import { currentAppType } from '../core/AppType';
import { ApiClient } from '../core/requests/ApiClient';
import type { Country } from './records';

/**
 * The options of a request about a place: only the server of its country knows it. The customer may
 * still be served in another one, and stay there.
 */
export const inCountry = ({ id }: Pick<Country, 'id'>) =>
  id === AppSettings.getCountryObj().id ? undefined : ApiClient.elsewhere(id, currentAppType.get());
