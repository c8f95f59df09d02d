import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputRange } from './input-range';

it('reads what is typed as a number, and tells it when the field is left', () => {
  const onValueChange = jest.fn();
  render(
    <InputRange aria-label="Pris" values={[null, 3_000_000]} format="kr." onValueChange={onValueChange} />,
  );
  const least = screen.getByLabelText('Pris Min.');
  fireEvent.changeText(least, '1.500.000 kr');
  expect(least).toHaveProp('value', '1.500.000');
  expect(onValueChange).not.toHaveBeenCalled();
  fireEvent(least, 'blur');
  fireEvent.changeText(least, '');
  expect(least).toHaveProp('value', '');
  fireEvent(least, 'blur');
  expect(onValueChange.mock.calls).toEqual([[[1_500_000, 3_000_000]], [[0, 3_000_000]]]);
});
