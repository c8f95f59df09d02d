export { CitiesService, citiesService } from './cities-service';
