export { MunicipalitiesQuery, municipalitiesQuery } from './municipalities-query';
export { MunicipalitiesService, municipalitiesService } from './municipalities-service';
export { municipalitiesStore } from './municipalities-store';
