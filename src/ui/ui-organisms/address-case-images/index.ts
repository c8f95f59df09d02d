export { AddressCaseImages } from './address-case-images';
