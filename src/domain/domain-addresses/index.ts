export { AddressType, RegistrationType } from '@/api-client/enums';
export { AddressesQuery, addressesQuery } from '@/data-access/addresses/addresses-query';
export { AddressesService, addressesService } from '@/data-access/addresses/addresses-service';
export { addressesStore } from '@/data-access/addresses/addresses-store';
export * from '../domain-address-timeline';
export { AddressFactory } from './address-factory';
export { type AddressModel, createAddress } from './create-address';
