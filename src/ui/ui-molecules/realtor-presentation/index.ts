export { RealtorPresentation } from './realtor-presentation';
