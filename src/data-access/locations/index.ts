export { LocationsService, locationsService } from './locations-service';
