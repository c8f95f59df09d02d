export { AddressObliquePhotos } from './address-oblique-photos';
