import type { SearchFilters } from '@/domain/search/search-filters';
import { boxInSight } from '@/foundation/mobile-utils/map-region';
import type { Position } from '@/platform/location/location';
import { setProp, setProps } from '@/state/entity-store';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { drawnArea } from './drawn-area';
import { forgetMap } from './forget-map';
import { MobileSearchCommands } from './mobile-search-commands';
import { mobileSearchStore } from './mobile-search-store';
import { noPlaces } from './no-places';
import { areaFilters } from './search-area';
import { updateFilters } from './update-filters';

/** What people do to search within a line that they draw on the map. */
export class MapDrawCommands extends MobileSearchCommands {
  /** The area, such as that of a saved search, at the start of a drawing. */
  private polygonBefore: SearchFilters['polygon'];
  /** What a drawing took the place of. */
  private replacedByDrawing?: { polygon: SearchFilters['polygon']; filters: SearchFilters };

  startMapDraw(): void {
    this.polygonBefore = mobileSearchStore.value.filters.polygon;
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
      setProps(({ filters }) => ({ mapTilesUrl: buildMapTilesUrl({ ...filters, ...noPlaces() }) })),
    );
  }

  addMapDrawCoordinate(point: Position): void {
    mobileSearchStore.update(setProp('drawCoordinates', (points) => [...(points ?? []), point]));
  }

  setMapDrawCoordinates(points: readonly Position[]): void {
    mobileSearchStore.update(setProp('drawCoordinates', points));
  }

  resetMapDraw(polygon?: SearchFilters['polygon']): void {
    mobileSearchStore.update(
      setProp('filters', (filters) => updateFilters(filters, { polygon })),
      setProp('ui', (ui) => ({
        ...ui,
        isMapDrawing: false,
        showMapDrawGuide: false,
        isMapDrawingFinished: false,
      })),
      setProp('drawCoordinates', null),
    );
  }

  /** Brings back the area that was to be drawn anew, and leaves the map where people began to draw. */
  cancelMapDraw(): void {
    this.resetMapDraw(this.polygonBefore);
    mobileSearchStore.update(setProp('area', (area) => area && { ...area, isMapLeftThere: true }));
  }

  /** Unlike a reset, it brings back where the search was before. */
  deleteMapDraw(): void {
    const { polygon, filters } = this.replacedByDrawing ?? {};
    if (filters && polygon === mobileSearchStore.value.filters.polygon) {
      mobileSearchStore.update(
        setProp('filters', (present) => ({
          ...present,
          ...noPlaces(),
          ...areaFilters(filters),
          polygon: undefined,
        })),
      );
    }
    this.resetMapDraw();
  }

  /** Searches within the line that was drawn, in place of where the search was before. */
  protected searchDrawnArea(): void {
    const { filters, drawCoordinates, mapBbox } = mobileSearchStore.value;
    const polygon = drawnArea(drawCoordinates ?? [], boxInSight(mapBbox));
    if (!polygon) {
      // Whoever listens after the search service never hears that a drawing was finished.
      this.cancelMapDraw();
      return;
    }
    this.replacedByDrawing = { polygon, filters };
    this.resetSearchTags();
    this.updateFilters({ polygon });
  }
}
