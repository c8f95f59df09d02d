import { render, screen } from '@testing-library/react-native';
import { CaseRentalInformation } from './case-rental-information';

it.each([
  [
    { deposit: 123_456, maxRentalMonth: 24, availableFrom: '2022-01-01' },
    ['123.456 kr. i depositum', 'Periode: 24 måneder · Ledig fra: 1. jan. 2022'],
  ],
  [{}, ['- kr. i depositum', 'Ubegrænset periode · Ledig nu']],
])('tells the terms of %j', (terms, texts) => {
  render(<CaseRentalInformation {...terms} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});
