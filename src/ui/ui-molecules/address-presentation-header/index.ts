export { AddressPresentationHeader } from './address-presentation-header';
