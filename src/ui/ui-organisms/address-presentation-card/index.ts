export { AddressPresentationCard } from './address-presentation-card';
