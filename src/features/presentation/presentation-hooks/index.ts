export { useSeeAtRealtor } from './use-see-at-realtor';
export { useSharing } from './use-sharing';
