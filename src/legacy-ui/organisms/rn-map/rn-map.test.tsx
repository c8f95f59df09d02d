/*
 * Renders `RNMap` with different props and checks what lies on it. The table decides between
 * tiles, pins and a single home; the other tests feed points into the drawing and press a pin.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Subject } from 'rxjs';
import type { MapPinRecord } from '@/data-access/search/map-store';
import { MapPolygon, MapTiles } from '@/platform/map/map-layers';
import type { Coordinate } from '@/platform/map/map-view.types';
import { RNMap, type RNMapProps } from './rn-map';

const place = { lat: 55, lon: 12 };
/**
 * Two homes on the very same spot, so the map must join them into one pin, "2 boliger".
 */
const pins = ['a', 'b'].map((id) => ({ id, caseID: id, coordinates: place, priceCash: 900_000 }));
/**
 * The cast lets the pins carry just the fields that these tests need.
 */
const search = { mapPins: pins as unknown as MapPinRecord[], shouldShowPins: true };
const single = { ll: { latitude: 55, longitude: 12 }, priceCash: 2_000_000 };

// An empty `caseMarkers` list still shuts the search out: what counts is that a list is given, not
// what it holds.
it.each<[string, RNMapProps, { pins: string[]; hasTiles: boolean }]>([
  ['a search as tiles', {}, { pins: [], hasTiles: true }],
  [
    'the homes of one place as one pin',
    { pinsFunctionality: search },
    { pins: ['2 boliger'], hasTiles: false },
  ],
  [
    'a single home and nothing else',
    { singleMarkerView: single, pinsFunctionality: search },
    { pins: ['2 mio.'], hasTiles: false },
  ],
  [
    'no search beside given homes',
    { caseMarkers: [], pinsFunctionality: search },
    { pins: [], hasTiles: false },
  ],
  ['no search while drawing', { drawMode: true, pinsFunctionality: search }, { pins: [], hasTiles: false }],
])('shows %s', (_, props, expected) => {
  // Pins are found by their text, such as "2 mio." for 2_000_000, and tiles by their component,
  // since `RNMap` gives them no text.
  render(<RNMap {...props} />);
  expect({
    pins: screen.queryAllByText(/boliger|mio\.|kr\./).map(({ props: { children } }) => tidy(children)),
    hasTiles: screen.UNSAFE_queryAllByType(MapTiles).length > 0,
  }).toEqual(expected);
});

it('joins the points that a finger draws until they are cleared', () => {
  const points = new Subject<Coordinate>();
  render(<RNMap polygonPoint$={points} />);
  // Both points arrive within one `act`, so this also checks that the second does not overwrite
  // the first.
  act(() => {
    points.next({ latitude: 55, longitude: 12 });
    points.next({ latitude: 56, longitude: 12 });
  });
  expect(screen.UNSAFE_getByType(MapPolygon).props.coordinates).toHaveLength(2);
  // The type of the subject has no empty value, hence the cast. `PolygonLayer` clears its points
  // on it.
  act(() => points.next(undefined as unknown as Coordinate));
  expect(screen.UNSAFE_queryByType(MapPolygon)).toBeNull();
});

it('goes to a pressed pin and tells which homes it stands for', () => {
  const onClickPin = jest.fn();
  render(<RNMap pinsFunctionality={{ ...search, onClickPin }} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onClickPin).toHaveBeenCalledWith(['a', 'b']);
});

/**
 * A non-breaking space in the text of a pin looks like a plain one but is not equal to it. The
 * first one is replaced, so the expected texts can be typed normally.
 */
function tidy(text: string) {
  return text.replace('\u00a0', ' ');
}
