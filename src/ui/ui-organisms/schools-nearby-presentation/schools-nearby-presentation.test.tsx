import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Institution } from '@/api-client/records/institution';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { SchoolsNearbyPresentation } from './schools-nearby-presentation';

const HOME = { lat: 56, lon: 10, type: 'EPSG4326' } as const;

/** The higher the number, the farther away: about 111 metres for each. */
const school = (name: string, number: number, facts: Partial<Institution> = {}): Institution => ({
  id: name,
  name,
  type3: 1012,
  location: { ...HOME, lat: 56 + number / 1000 },
  ...facts,
});
const names = () =>
  screen.queryAllByRole('heading').flatMap(({ props }) => (props['aria-level'] === 3 ? props.children : []));

it('lists the nearest schools of a type first', () => {
  const schools = Array.from({ length: 12 }, (_, index) => school(`Skole ${12 - index}`, 12 - index));
  const unplaced = school('Uden sted', 0, { location: undefined });
  const kindergarten = school('Børnehave', 0, { type3: 1011 });
  const private1 = school('Friskole', 2, { type3: 1013, overallIndicatorResponse: 4.2, principalGPA: 0 });
  render(
    <SchoolsNearbyPresentation
      institutions={[unplaced, kindergarten, private1, ...schools]}
      address={{ coordinates: HOME }}
    />,
  );
  expect(names()).toEqual(['Skole 1', 'Skole 2', 'Skole 3']);
  expect(screen.getByText('111 m')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Vis flere' }));
  expect(names()).toHaveLength(10);

  fireEvent.press(screen.getByRole('tab', { name: 'Privatskoler' }));
  expect(names()).toEqual(['Friskole']);
  expect([screen.queryByText('4.2 af 6.0'), screen.queryByText('Ikke oplyst')]).not.toContain(null);
  fireEvent.press(screen.getByRole('tab', { name: 'Folkeskoler' }));
  expect(names()).toHaveLength(10);
});

it.each([
  ['its listing knows', [CaseFactory.build({ coordinates: HOME })], true],
  ['nothing knows', undefined, false],
])('tells distances from the place that %s', (_case, cases, isKnown) => {
  render(<SchoolsNearbyPresentation institutions={[school('Skole', 1)]} address={{ cases }} />);
  expect(screen.queryByText('Afstand') !== null).toBe(isKnown);
});
