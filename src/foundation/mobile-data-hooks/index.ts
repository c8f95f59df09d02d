export { useUser } from './account/use-user';
export { useSearchSoldAddressesResults } from './search/use-search-sold-addresses-results';
export {
  useAddressesCount,
  useCasePreviewsCount,
  useCasesCount,
  useRentalsCount,
} from './search/use-total-counts';
