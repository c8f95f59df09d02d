export { InstitutionsQuery, institutionsQuery } from './institutions-query';
export { InstitutionsService, institutionsService } from './institutions-service';
export { institutionsStore } from './institutions-store';
