export { ProvincesQuery, provincesQuery } from './provinces-query';
export { ProvincesService, provincesService } from './provinces-service';
export { provincesStore } from './provinces-store';
