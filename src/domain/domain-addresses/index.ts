export { AddressType, RegistrationType } from '@/api-client/enums';
export * from '../domain-address-timeline';
export { AddressFactory } from './address-factory';
export { type AddressModel, createAddress } from './create-address';
