export { AddressPublicValuation } from './address-public-valuation';
