/*
 * Checks the pin's text for a price below a million, for one above it, and for more than one home.
 */
import { render, screen } from '@testing-library/react-native';
import { MapPin } from './map-pin';

it.each([
  [{ price: 750_000, propertiesCount: 1 }, '750\u00a0tkr.'],
  [{ price: 7_500_000, propertiesCount: 1 }, '7,5\u00a0mio.'],
  [{ price: 7_500_000, propertiesCount: 2 }, '2\u00a0boliger'],
])('labels a pin for %j', (homes, label) => {
  render(<MapPin {...homes} addressType="villa" />);
  // The default normalizer would turn the non-breaking spaces into plain ones, so the text is
  // compared untouched.
  expect(screen.getByText(label, { normalizer: (text) => text })).toBeOnTheScreen();
});
