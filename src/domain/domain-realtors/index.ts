export { RealtorRatingStateEnum } from '@/api-client/enums';
export { RealtorsQuery, realtorsQuery } from '@/data-access/web-site/realtors/realtors-query';
export { RealtorsService, realtorsService } from '@/data-access/web-site/realtors/realtors-service';
export { realtorsStore } from '@/data-access/web-site/realtors/realtors-store';
export { createRealtor, type RealtorModel } from './create-realtor';
export { RealtorFactory } from './realtor-factory';
