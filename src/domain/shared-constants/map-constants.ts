/*
 * Holds the limits, paddings and starting view of the maps.
 */
import type { BoundingBox } from '@/domain/search/search-filters';

/**
 * West, south, east, north: longitude comes before latitude in each corner, unlike the order in
 * which the default view state is written.
 */
const denmark: BoundingBox = [7.780294, 54.501948, 15.330305, 57.896401];

/** Paddings are in pixels. */
export const MAP_CONSTANTS = {
  MAX_RADIUS_METERS: 250_000,
  MAX_POLYGON_POINTS: 24,
  MAX_PINS_ON_MAP: 500,
  MOBILE_MAX_PINS_ON_MAP: 90,
  RADIUS_VIEW_PADDING_Y: 10,
  RADIUS_VIEW_PADDING_X: 50,
  POLYGON_VIEW_PADDING_Y: 100,
  POLYGON_VIEW_PADDING_X: 250,
  POLYGON_VIEW_PADDING_SM_Y: 10,
  POLYGON_VIEW_PADDING_SM_X: 10,
  POPUP_PADDING: { TOP: 120, BOTTOM: 50, LEFT: 20, RIGHT: 20 },
  /** Decimals of a coordinate in a query. */
  DECIMAL_PRECISION: 6,
  DEFAULT_VIEW_STATE: { latitude: 56.23675, longitude: 11.55529, zoom: 6.19559 },
  DEFAULT_BOUNDING_BOX: denmark,
};
