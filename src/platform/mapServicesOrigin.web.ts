/** Google does not answer browsers. */
export { standInOrigin as mapServicesOrigin } from './standInOrigin';
