export { OpenHouseLabel } from './open-house-label';
