import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { isSameSearch } from './is-same-search';
import { DEFAULT_PER_PAGE, type MobileSearchState } from './mobile-search-state';
import { hasMapBesideList } from './scope-defaults';
import { hasArea, isSameArea } from './search-area';

/**
 * What a search asks for, and on the map the part of it. Results carry the one that they answer: whether they fit, are
 * still on their way or could not be had follows from comparing it with the present one.
 */
export type SearchQuestion = { readonly filters: SearchFilters; readonly box?: BoundingBox };

/** Where results are shown. */
export type ResultsKind = 'list' | 'map';

type Facts = Pick<MobileSearchState, (typeof QUESTION_FACTS)[number]>;

/** All that the answers below depend on. */
export const QUESTION_FACTS = ['filters', 'area', 'mapBbox', 'answered', 'failed', 'ui'] as const;

export function isSameQuestion(first?: SearchQuestion, second?: SearchQuestion): boolean {
  if (!first || !second) return first === second;
  return String(first.box) === String(second.box) && isSameSearch(first.filters, second.filters);
}

/** What is still to be searched for, whether the list or the map is in view or not. Nothing while an area is being drawn. */
export function openQuestion(kind: ResultsKind, facts: Facts): SearchQuestion | undefined {
  const { filters, answered, ui } = facts;
  const question = presentQuestion(kind, facts);
  const isAnswered = filledBy(kind, filters).every((filled) => isSameQuestion(answered[filled], question));
  return isAnswered || hasFailed(kind, facts) || ui.isMapDrawing ? undefined : question;
}

/** What the results answer and is still asked for. */
export function answeredQuestion(kind: ResultsKind, facts: Facts): SearchQuestion | undefined {
  const question = presentQuestion(kind, facts);
  return isSameQuestion(facts.answered[kind], question) ? question : undefined;
}

export function hasFailed(kind: ResultsKind, facts: Facts): boolean {
  return isSameQuestion(facts.failed[kind], presentQuestion(kind, facts));
}

export function kindInView({ view }: SearchFilters): ResultsKind {
  return view === 'map' ? 'map' : 'list';
}

/** Whether the homes in the list are those of other places or of another kind. Not yet while an area is drawn anew. */
export function isListElsewhere({ answered: { list }, filters, ui }: Facts): boolean {
  if (ui.isMapDrawing) return false;
  return list?.filters.scope !== filters.scope || !isSameArea(list.filters, filters);
}

/** Whether the results, those of a map or of the list beside it, lack homes of the search that lie elsewhere. */
export function isPartial(kind: ResultsKind, { answered, area }: Facts): boolean {
  const { box } = answered[kind] ?? {};
  return box !== undefined && !isWithin(area?.box ?? MAP_CONSTANTS.DEFAULT_BOUNDING_BOX, box);
}

/** Only once that is known of all that the map shows. */
export function isMapEmpty(state: MobileSearchState): boolean {
  const { answered, filters, mapTotalHits } = state;
  return mapTotalHits[filters.scope] === 0 && isSameQuestion(answered.map, presentQuestion('map', state));
}

/** Whether it may soon be known where the homes lie. */
export function isAreaSought({ filters, area }: Pick<Facts, 'filters' | 'area'>): boolean {
  return hasArea(filters) && !(area?.box !== undefined && isSameArea(area.of, filters));
}

function presentQuestion(kind: ResultsKind, facts: Facts): SearchQuestion {
  const { filters } = facts;
  if (kind === 'list') return { filters };
  // However long the list was before, the map is the same.
  return { filters: { ...filters, perPage: DEFAULT_PER_PAGE }, box: searchedBox(facts) };
}

/** As long as the map is on its way to the area of the search, or shows all of it, all of it is asked for. */
function searchedBox({ filters, area, mapBbox }: Facts): BoundingBox {
  if (!hasArea(filters)) return mapBbox;
  if (!area?.box || !isSameArea(area.of, filters)) return MAP_CONSTANTS.DEFAULT_BOUNDING_BOX;
  return area.isReached && !isWithin(area.box, mapBbox) ? mapBbox : area.box;
}

/** Of the width and height. A map that was sent to a box ends a little before or behind its edges. */
const TOLERANCE = 0.02;

function isWithin([west, south, east, north]: BoundingBox, outer: BoundingBox): boolean {
  const [x, y] = [(east - west) * TOLERANCE, (north - south) * TOLERANCE];
  return west >= outer[0] - x && south >= outer[1] - y && east <= outer[2] + x && north <= outer[3] + y;
}

/** A map fills the list beside it too. */
function filledBy(kind: ResultsKind, { scope }: SearchFilters): readonly ResultsKind[] {
  return kind === 'map' && hasMapBesideList(scope) ? ['list', 'map'] : [kind];
}
