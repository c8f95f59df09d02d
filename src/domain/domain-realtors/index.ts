export { RealtorRatingStateEnum } from '@/api-client/enums';
export { createRealtor, type RealtorModel } from './create-realtor';
export { RealtorFactory } from './realtor-factory';
