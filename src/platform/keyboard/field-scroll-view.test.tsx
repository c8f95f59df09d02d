import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, TextInput } from 'react-native';
import { FieldScrollView } from './field-scroll-view';

type Measure = (frame: object, onSuccess: (...box: number[]) => void, onFail: () => void) => void;

it.each<[string, Measure, number[]]>([
  ['is covered', (_frame, tell) => tell(0, 500, 300, 48), [280]],
  ['has been scrolled into sight', (_frame, tell) => tell(0, 370, 300, 48), []],
  ['stands elsewhere', (_frame, _tell, fail) => fail(), []],
])('shows the field that is typed into if it %s when the keyboard opens', (_case, measureLayout, places) => {
  const field = { measureLayout } as ReturnType<typeof TextInput.State.currentlyFocusedInput>;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
  jest.spyOn(ScrollView.prototype, 'getNativeScrollRef').mockReturnValue(field);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  render(<FieldScrollView testID="fields" />);

  fireEvent.scroll(screen.getByTestId('fields'), { nativeEvent: { contentOffset: { y: 150 } } });
  fireEvent(screen.getByTestId('fields'), 'layout', { nativeEvent: { layout: { height: 300 } } });
  expect(scrollTo.mock.calls).toEqual(places.map((y) => [{ y }]));
});

it('shows the next field that the keyboard leads to', () => {
  let top = 100;
  const field = {
    measureLayout: (_frame: object, tell: (...box: number[]) => void) => tell(0, top, 300, 48),
  } as ReturnType<typeof TextInput.State.currentlyFocusedInput>;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
  jest.spyOn(ScrollView.prototype, 'getNativeScrollRef').mockReturnValue(field);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  render(
    <FieldScrollView testID="fields">
      <TextInput placeholder="Kodeord" />
    </FieldScrollView>,
  );
  fireEvent(screen.getByTestId('fields'), 'layout', { nativeEvent: { layout: { height: 300 } } });
  expect(scrollTo).not.toHaveBeenCalled();

  top = 250;
  fireEvent(screen.getByPlaceholderText('Kodeord'), 'focus');
  expect(scrollTo).toHaveBeenCalledWith({ y: 30 });
});
