import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { InputRangeFilter, type InputRangeFilterProps } from './input-range-filter';

type Pair = readonly [low: number, high: number];

it.each<[string, Pair, 'fra' | 'til', string, Pair, string]>([
  ['takes digits only', [0, 20_000], 'fra', 'kr 1500', [1500, 20_000], '1.500'],
  ['goes no further than the range', [0, 20_000], 'til', '26000000', [0, 25_000_000], '+25.000.000'],
  [
    'marks only the upper end as more',
    [0, 25_000_000],
    'fra',
    '25000000',
    [25_000_000, 25_000_000],
    '25.000.000',
  ],
  ['keeps its value when emptied', [0, 20_000], 'til', '', [0, 20_000], '20.000'],
])('a typed end %s', (_, values, end, typed, expected, shown) => {
  const { onFinish } = show({ values });
  fireEvent.changeText(field(end), typed);
  expect(onFinish).not.toHaveBeenCalled();
  fireEvent(field(end), 'blur');
  expect(onFinish.mock.calls).toEqual([[expected]]);
  expect(field(end)).toHaveDisplayValue(shown);
});

it('takes over a typed end by the Enter key too', () => {
  const { onFinish } = show({ values: [0, 20_000] });
  fireEvent.changeText(field('fra'), '1500');
  fireEvent(field('fra'), 'submitEditing');
  expect(onFinish.mock.calls).toEqual([[[1500, 20_000]]]);
});

it('takes over a number when people pause, unless it may become one within the range', () => {
  jest.useFakeTimers();
  const { onFinish } = show({ values: [10, 20_000], valueRange: [10, 25_000_000] });
  for (const text of ['1', '15', '1500', '', '50000000']) {
    fireEvent.changeText(field('til'), text);
    act(() => jest.runAllTimers());
  }
  expect(field('til')).toHaveDisplayValue('50.000.000');
  expect(onFinish.mock.calls).toEqual([[[10, 15]], [[10, 1500]], [[10, 25_000_000]]]);
  fireEvent(field('til'), 'blur');
  expect(field('til')).toHaveDisplayValue('+25.000.000');
  jest.useRealTimers();
});

it('forgets what was taken over in a pause when the slider goes back, or the field is emptied', () => {
  jest.useFakeTimers();
  const { onFinish, change } = show({ values: [0, 20_000] });
  const typeAndPause = () => {
    fireEvent.changeText(field('fra'), '1500');
    act(() => jest.runAllTimers());
    change({ values: [1500, 20_000] });
  };
  typeAndPause();
  // On phones, the field keeps the focus meanwhile.
  change({ values: [0, 20_000] });
  expect(field('fra')).toHaveDisplayValue('0');
  fireEvent(field('fra'), 'blur');
  expect(onFinish).toHaveBeenLastCalledWith([0, 20_000]);

  // A slip of the thumb takes the number away, too.
  for (const text of ['', ',']) {
    typeAndPause();
    fireEvent.changeText(field('fra'), text);
    fireEvent(field('fra'), 'blur');
    expect(onFinish).toHaveBeenLastCalledWith([0, 20_000]);
    change({ values: [0, 20_000] });
  }
  jest.useRealTimers();
});

it('groups the digits while they are typed', () => {
  show({ values: [0, 20_000] });
  fireEvent.changeText(field('fra'), '1500');
  expect(field('fra')).toHaveDisplayValue('1.500');
});

it.each<[Pair | undefined, 'fra' | 'til', string, Pair]>([
  [[2, 7], 'til', '18', [13, 18]],
  [[2, 7], 'fra', '0', [1, 6]],
  [[2, 12], 'til', '6', [2, 6]],
  [undefined, 'til', '20', [1, 20]],
  [undefined, 'til', '19', [14, 19]],
  // Of years far apart, the one just typed counts.
  [[12, 14], 'til', '6', [6, 6]],
  [[2, 7], 'fra', '18', [18, 18]],
])('with a largest gap of 5, %j becomes by "%s" %s: %j', (values, end, typed, expected) => {
  const { onFinish } = show({ values, valueRange: [1, 20], maxGap: 5 });
  fireEvent.changeText(field(end), typed);
  fireEvent(field(end), 'blur');
  expect(onFinish).toHaveBeenLastCalledWith(expected);
});

it('shows a whole range as it is, however near the ends of a part of it must be', () => {
  show({ values: [1, 20], valueRange: [1, 20], maxGap: 5 });
  expect(field('til')).toHaveDisplayValue('+20');
});

it('starts again from given values, also from those of before', () => {
  const { change } = show({ values: [0, 20_000] });
  fireEvent.changeText(field('fra'), '1500');
  fireEvent(field('fra'), 'blur');
  change({ values: [1500, 20_000] });
  change({ values: [0, 20_000] });
  expect(field('fra')).toHaveDisplayValue('0');
});

it('can be moved by a screen reader, which hears the value with its unit', () => {
  const { onFinish } = show({ values: [0, 20_000], sliderStep: 10_000 });
  const thumb = screen.getByRole('slider', { name: 'Pris til' });
  expect(thumb).toHaveAccessibilityValue({ text: '20.000 kr.' });
  fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onFinish).toHaveBeenCalledWith([0, 270_000]);
});

function show(props: Partial<InputRangeFilterProps>) {
  const onFinish = jest.fn();
  const filter = (changes: Partial<InputRangeFilterProps> = {}) => (
    <InputRangeFilter
      name="Pris"
      label="kr."
      valueRange={[0, 25_000_000]}
      numberFormatter={formatNumber}
      maxValuePrefix="+"
      onFinishValueChange={onFinish}
      {...props}
      {...changes}
    />
  );
  const { rerender } = render(filter());
  return { onFinish, change: (changes: Partial<InputRangeFilterProps>) => rerender(filter(changes)) };
}

/** The thumb of the slider has the same name, and stands before it. */
function field(end: 'fra' | 'til') {
  const [, input] = screen.getAllByLabelText(`Pris ${end}`);
  if (!input) throw new Error(`No field "${end}"`);
  return input;
}
