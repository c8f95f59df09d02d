/*
 * One render covers three cases: an area with a thousands separator, an area of 0 that loses its
 * row, and a plain year.
 */
import { render, screen } from '@testing-library/react-native';
import { PropertyFacts } from './property-facts';

it('leaves out what is not known, and writes the year without a dot', () => {
  render(<PropertyFacts caseInstance={{ housingArea: 1250, lotArea: 0, yearBuilt: 1962 }} />);
  expect(screen.getByText('1.250 m²')).toBeOnTheScreen();
  expect(screen.getByText('1962')).toBeOnTheScreen();
  expect(screen.queryByText('Grundareal')).toBeNull();
});
