import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TravelTypeEnum } from '@/domain/shared-constants/travel-types';
import { TravelTimes } from './travel-times';

const LOCATION = { lat: 56, lon: 10 };
const work = { userPointOfInterestID: 'work', name: 'Arbejde|Skolevej 1, 8000 Aarhus C', location: LOCATION };
const school = {
  userPointOfInterestID: 'school',
  name: 'Skole|Havnegade 2, 8000 Aarhus C',
  location: LOCATION,
};
const times = { work: { id: 'work', travelTime: 754, length: 8500 }, school: null };
const actions = {
  onAdd: jest.fn(),
  onDelete: jest.fn(),
  onSelectTravelType: jest.fn(),
  onCalculateTravelTime: jest.fn(),
};

beforeEach(() => jest.clearAllMocks());

it('tells how long it takes to each place, and which are too far away', () => {
  render(<TravelTimes {...actions} pointsOfInterest={[work, school]} timeResults={times} travelType="car" />);
  expect(screen.getByText('Til: Arbejde, Skolevej 1, 8000 Aarhus C')).toBeOnTheScreen();
  expect(screen.getByText('12m. /8,5 km.')).toBeOnTheScreen();
  expect(screen.getByText('Rejsetid er mere end 2 timer.')).toBeOnTheScreen();
  const bin = screen.getByRole('button', { name: 'Slet Skole' });
  // Another place may just have moved up.
  fireEvent.press(bin, { timeStamp: performance.now() + 500 });
  expect(actions.onDelete).not.toHaveBeenCalled();
  fireEvent.press(bin, { timeStamp: performance.now() + 1000 });
  expect(actions.onDelete).toHaveBeenCalledWith('school');
});

it.each([
  ['0m. /0 m.', 0],
  ['2m. /0 m.', 120],
])('tells "%s" of a place in the same building', (line, travelTime) => {
  const nextDoor = { work: { id: 'work', travelTime, length: 0 } };
  render(<TravelTimes {...actions} pointsOfInterest={[work]} timeResults={nextDoor} travelType="walk" />);
  expect(screen.getByText(line)).toBeOnTheScreen();
});

it.each<[TravelTypeEnum, string]>([
  ['car', 'Rejsetid i bil fra boligen'],
  ['transit', 'Rejsetid med offentlig transport fra boligen'],
  ['bike', 'Rejsetid på cykel fra boligen'],
  ['walk', 'Rejsetid gående fra boligen'],
])('names the way to travel: %s', (travelType, line) => {
  render(<TravelTimes {...actions} pointsOfInterest={[work]} timeResults={times} travelType={travelType} />);
  expect(screen.getByText(line)).toBeOnTheScreen();
});

it.each([
  ['one place', [work], {}, 'Vis rejsetid'],
  ['two places', [work, school], {}, 'Vis rejsetider'],
  ['times that are there', [work, school], times, undefined],
])('offers to calculate once the limit is reached, with %s', (_case, pointsOfInterest, timeResults, name) => {
  render(
    <TravelTimes
      {...actions}
      pointsOfInterest={pointsOfInterest}
      timeResults={timeResults}
      travelType="car"
      hasReachedCalculationsLimit
    />,
  );
  expect(screen.queryByText('Rejsetid er mere end 2 timer.') === null).toBe(name !== undefined);
  expect(screen.queryByRole('button', { name: /^Vis rejsetid/ }) !== null).toBe(name !== undefined);
  if (name) fireEvent.press(screen.getByRole('button', { name }));
  expect(actions.onCalculateTravelTime).toHaveBeenCalledTimes(name ? 1 : 0);
});

it('leads to the first place', () => {
  render(<TravelTimes {...actions} pointsOfInterest={[]} timeResults={{}} travelType="car" />);
  fireEvent.press(screen.getByRole('button', { name: 'Se rejsetid fra boligen' }));
  expect(actions.onAdd).toHaveBeenCalled();
  expect(screen.queryByRole('tab')).toBeNull();
});
