import { fireEvent, render, screen } from '@testing-library/react-native';
import { EnergySlider } from './energy-slider';

const decrement = { nativeEvent: { actionName: 'decrement' } };

it('tells every label from the best to the worst chosen one', () => {
  const onValueChange = jest.fn();
  render(<EnergySlider values={['C', 'E']} onValueChange={onValueChange} />);
  fireEvent(screen.getByLabelText('Energimærke fra'), 'accessibilityAction', decrement);
  expect(onValueChange).toHaveBeenLastCalledWith(['B', 'C', 'D', 'E']);
  fireEvent(screen.getByLabelText('Energimærke til'), 'accessibilityAction', decrement);
  expect(onValueChange).toHaveBeenLastCalledWith(['B', 'C', 'D']);
});
