import type { Home } from '../world/world';

/** In kroner per m². Of a home that is coming soon nobody knows the weighted area yet. */
export function areaPriceOf({ price, status, livingArea, weightedArea, lotArea }: Home) {
  return price / ((status === 'comingSoon' ? livingArea : weightedArea) || lotArea);
}
