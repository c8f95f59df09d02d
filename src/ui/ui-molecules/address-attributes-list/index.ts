export { AddressAttributesList } from './address-attributes-list';
