import { buildSettings } from '../core/buildSettings';
import { standInOrigin } from './standInOrigin';

/** Without a key the stand-in server answers in Google's place. */
export const mapServicesOrigin = buildSettings.googleMapsKey
  ? 'https://maps.googleapis.com'
  : standInOrigin;
