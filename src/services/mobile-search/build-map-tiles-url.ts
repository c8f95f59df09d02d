import type { SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { buildTileServerQuery } from '@/domain/shared-utils/build-tile-server-query';
import { settings } from '@/settings';

const PATHS: { [scope in SearchFiltersScope]?: string } = { sold: '/addresses', rent: '/rentals' };

/** Where the map finds its pictures of the homes; it fills in zoom, column and row itself. */
export function buildMapTilesUrl(filters: SearchFilters): string {
  const template = `${settings.tileOrigin}${PATHS[filters.scope] ?? ''}/tile?c=1&z={z}&tileX={x}&tileY={y}`;
  const query = buildTileServerQuery(filters);
  // Roads are encoded already and are so a second time, which is how the tile server reads them.
  return query ? `${template}&${encodeURI(query)}` : template;
}
