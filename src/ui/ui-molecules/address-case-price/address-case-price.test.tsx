import { render, screen } from '@testing-library/react-native';
import { AddressCasePrice } from './address-case-price';

it.each([
  [-5.22, '-5%'],
  [5.22, '5%'],
])('tells beside the price that it changed by %d per cent', (priceChangePercentage, change) => {
  render(<AddressCasePrice priceCash={1_900_000} priceChangePercentage={priceChangePercentage} />);
  expect(screen.getByText('1.900.000 kr.')).toBeOnTheScreen();
  expect(screen.getByText(change)).toBeOnTheScreen();
});

it('keeps its place for an unknown price, and offers no loan without a way there', () => {
  render(<AddressCasePrice priceChangePercentage={0} />);
  expect(screen.getByText('- kr.')).toBeOnTheScreen();
  expect(screen.queryByText(/%/)).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
