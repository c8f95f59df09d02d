import { render, screen } from '@testing-library/react-native';
import { Heading } from './heading';

it('is a stop of its own for screen readers, which pass over the role of any other view', () => {
  render(<Heading>Mæglerinfo</Heading>);
  expect(screen.getByRole('heading')).toHaveTextContent('Mæglerinfo');
});
