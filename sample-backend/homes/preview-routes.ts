/*
 * Serves homes that are coming soon, as pages of previews, as place suggestions or one by one.
 * Both searches share `page`, so their answers can't drift apart.
 */
import type { FastifyInstance } from 'fastify';
import { previewRecord } from '../records/preview-record';
import { findHomes, pageOf } from '../search/search-homes';
import { suggestPlaces } from '../search/suggest-places';
import type { World } from '../world/world';
import { acceptReport, type OperationCall, serveOperation } from './serve-operation';

const PREVIEWS_PER_PAGE = 50;

export function registerPreviewRoutes(server: FastifyInstance, world: World) {
  const page = ({ query, origin }: OperationCall) => {
    const homes = findHomes(world, 'comingSoon', query);
    // Records are made after the page is cut out, so only the homes on it are converted, while
    // `totalHits` counts all matches.
    const previews = pageOf(homes, query, PREVIEWS_PER_PAGE).map((home) => previewRecord(home, origin));
    return { previews, totalHits: homes.length };
  };
  serveOperation(server, 'searchPreviews', page);
  serveOperation(server, 'searchListPreviews', page);
  serveOperation(server, 'searchCasePreviewsByLocations', ({ query }) => {
    // Their addresses stay secret.
    const { addresses, roads, ...groups } = suggestPlaces(world, query, 'comingSoon');
    return groups;
  });
  serveOperation(server, 'previewsPreviewID', ({ path, origin }) => {
    const home = world.homeByPreviewID(path('previewID'));
    // An unknown ID gives undefined, which `serveOperation` turns into a 404.
    return home && previewRecord(home, origin);
  });
  acceptReport(server, 'previewsPreviewIDInteractionPost');
}
