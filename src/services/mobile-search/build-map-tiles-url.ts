import type { SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { buildTileServerQuery } from '@/domain/shared-utils/build-tile-server-query';
import { settings } from '@/settings';

const PATHS: { [scope in SearchFiltersScope]?: string } = { sold: '/addresses', rent: '/rentals' };

/** Where the map finds its pictures of the homes; it fills in zoom, column and row itself. */
export function buildMapTilesUrl(filters: SearchFilters): string {
  const template = `${settings.tileOrigin}${PATHS[filters.scope] ?? ''}/tile?c=1&z={z}&tileX={x}&tileY={y}`;
  const query = buildTileServerQuery(filters, encodeValue);
  return query ? `${template}&${query}` : template;
}

function encodeValue(value: string) {
  // Free text may hold a sign that would end it.
  return encodeURI(value).replace(/[&#+]/g, encodeURIComponent);
}
