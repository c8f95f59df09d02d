export { RealtorRatingStateEnum } from '@/api-client/enums';
export { RealtorsQuery, realtorsQuery } from '@/data-access/realtors/realtors-query';
export { RealtorsService, realtorsService } from '@/data-access/realtors/realtors-service';
export { realtorsStore } from '@/data-access/realtors/realtors-store';
export { createRealtor, type RealtorModel } from './create-realtor';
export { RealtorFactory } from './realtor-factory';
