export { AddressCasePrice } from './address-case-price';
