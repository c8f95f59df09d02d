export { AddressLatestRegistrationPrice } from './address-latest-registration-price';
