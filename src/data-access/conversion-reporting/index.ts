export {
  FacebookConversionsApiService,
  facebookConversionsApiService,
} from './facebook-conversions-api-service';
