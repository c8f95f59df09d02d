import { useFlashListContext } from '@shopify/flash-list';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ListCell } from './list-cell';

jest.mock('@shopify/flash-list', () => ({ useFlashListContext: jest.fn() }));

it('keeps the size of a row to itself when the list has become too short for it', () => {
  const props = { data: ['Odensevej 1', 'Odensevej 2'] };
  jest.mocked(useFlashListContext).mockReturnValue({ getRef: () => ({ props }) } as never);
  const onLayout = jest.fn();
  render(<ListCell ref={{ current: null }} testID="row" index={1} onLayout={onLayout} />);
  fireEvent(screen.getByTestId('row'), 'layout');
  expect(onLayout).toHaveBeenCalledTimes(1);
  props.data = [];
  fireEvent(screen.getByTestId('row'), 'layout');
  expect(onLayout).toHaveBeenCalledTimes(1);
});
