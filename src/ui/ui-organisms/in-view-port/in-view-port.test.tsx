import { act, render } from '@testing-library/react-native';
import { View, type ViewInstance } from 'react-native';
import { InViewPort } from './in-view-port';

// The window is 390 wide and 844 high. Each place is a left, a top, a width and a height.
const PLACES = {
  'at the top': [0, 0, 390, 200],
  'at the bottom': [16, 644.2, 374.3, 200],
  'sticking out at the left': [-50, 100, 300, 200],
  'above the window': [0, -10, 390, 200],
  'below the window': [0, 700, 390, 200],
  'sticking out at the right': [100, 100, 300, 200],
  'too tall for the window': [0, 0, 390, 900],
  'without a layout': [0, 0, 0, 0],
};
type Place = keyof typeof PLACES;

let place: Place;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(View.prototype as ViewInstance, 'measure').mockImplementation((answer) => {
    const [left = 0, top = 0, width = 0, height = 0] = PLACES[place];
    answer(0, 0, width, height, left, top);
  });
});

it.each<[Place, boolean]>([
  ['at the top', true],
  ['at the bottom', true],
  ['sticking out at the left', true],
  ['above the window', false],
  ['below the window', false],
  ['sticking out at the right', false],
  ['too tall for the window', false],
  ['without a layout', false],
])('takes what is %s for seen: %s', (somewhere, isSeen) => {
  const onChange = jest.fn();
  render(<InViewPort onChange={onChange}>{null}</InViewPort>);
  moveTo(somewhere);
  expect(onChange.mock.calls).toEqual(isSeen ? [[true]] : []);
});

it('tells once, or every time', () => {
  const [once, always] = [jest.fn(), jest.fn()];
  const watched = (triggerOnce: boolean, onChange: () => void) => (
    <InViewPort triggerOnce={triggerOnce} onChange={onChange}>
      {null}
    </InViewPort>
  );
  render(
    <>
      {watched(true, once)}
      {watched(false, always)}
    </>,
  );
  for (const somewhere of ['below the window', 'at the top', 'above the window', 'at the top'] as const) {
    moveTo(somewhere);
  }
  expect(once.mock.calls).toEqual([[true]]);
  expect(always.mock.calls).toEqual([[true], [false], [true]]);
});

function moveTo(somewhere: Place) {
  place = somewhere;
  act(() => jest.advanceTimersByTime(400));
}
