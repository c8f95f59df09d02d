export { AddressListCard } from './address-list-card';
