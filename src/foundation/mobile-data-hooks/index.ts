export { useSearchSoldAddressesResults } from '@/legacy-ui/hooks/search/use-search-sold-addresses-results';
export {
  useAddressesCount,
  useCasePreviewsCount,
  useCasesCount,
  useRentalsCount,
} from '@/legacy-ui/hooks/search/use-total-counts';
export { useUser } from './account/use-user';
