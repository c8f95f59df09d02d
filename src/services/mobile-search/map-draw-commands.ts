import type { SearchFilters } from '@/domain/search/search-filters';
import type { Position } from '@/platform/location/location';
import { setProp, setProps } from '@/state/entity-store';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { drawnArea } from './drawn-area';
import { forgetMap } from './forget-map';
import { MobileSearchCommands } from './mobile-search-commands';
import { mobileSearchStore } from './mobile-search-store';
import { noArea } from './no-places';
import { areaFilters } from './search-area';
import { updateFilters } from './update-filters';

/** What people do to search within a line that they draw on the map. */
export class MapDrawCommands extends MobileSearchCommands {
  /** The search at the start of the last drawing, which may have come to nothing. */
  private before?: SearchFilters;
  private lastDrawn?: { polygon: SearchFilters['polygon']; before?: SearchFilters };

  startMapDraw(): void {
    this.before = mobileSearchStore.value.filters;
    mobileSearchStore.update(
      setProps(forgetMap),
      setProp('filters', (filters) => ({ ...filters, polygon: undefined })),
      setProp('ui', (ui) => ({
        ...ui,
        isMapDrawing: true,
        showMapDrawGuide: true,
        isMapDrawingFinished: false,
        isMapMenuOpen: false,
        mapResultsView: 'tiles' as const,
      })),
      setProp('drawCoordinates', null),
      // People draw around the homes that they see: those that the drawing will find.
      setProps(({ filters }) => ({ mapTilesUrl: buildMapTilesUrl({ ...filters, ...noArea() }) })),
    );
  }

  addMapDrawCoordinate(point: Position): void {
    mobileSearchStore.update(setProp('drawCoordinates', (points) => [...(points ?? []), point]));
  }

  setMapDrawCoordinates(points: readonly Position[]): void {
    mobileSearchStore.update(setProp('drawCoordinates', points));
  }

  /** Searches in the given area from now on, if any. */
  resetMapDraw(area: Partial<SearchFilters> = {}): void {
    mobileSearchStore.update(
      setProp('filters', (filters) => ({ ...updateFilters(filters, { polygon: undefined }), ...area })),
      setProp('ui', (ui) => ({
        ...ui,
        isMapDrawing: false,
        showMapDrawGuide: false,
        isMapDrawingFinished: false,
      })),
      setProp('drawCoordinates', null),
    );
  }

  /** Brings back the area that was to be drawn anew. */
  cancelMapDraw(): void {
    this.resetMapDraw({ polygon: this.before?.polygon });
  }

  /** Unlike a reset, it brings back where the search was before. */
  deleteMapDraw(): void {
    const isLastDrawn = mobileSearchStore.value.filters.polygon === this.lastDrawn?.polygon;
    this.resetMapDraw(isLastDrawn ? areaFilters(this.lastDrawn?.before) : {});
  }

  /** Searches within the line that was drawn, in place of where the search was before. */
  protected searchDrawnArea(): void {
    const { drawCoordinates, mapBbox } = mobileSearchStore.value;
    const polygon = drawnArea(drawCoordinates ?? [], mapBbox);
    if (!polygon) {
      // A finger that slipped draws once more. Whoever listens after the search service never hears that it had finished.
      mobileSearchStore.update(
        setProp('ui', (ui) => ({ ...ui, isMapDrawing: true, isMapDrawingFinished: false })),
      );
      return;
    }
    this.lastDrawn = { polygon, before: this.before };
    this.resetSearchTags();
    this.updateFilters({ polygon });
  }
}
