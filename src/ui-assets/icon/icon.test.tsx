/*
 * Checks the size, the accessibility and the error of the icon by rendering it and reading the
 * props that reach the Svg element.
 */
import { render } from '@testing-library/react-native';
import { Svg } from 'react-native-svg';
import { Icon, type IconName, type IconProps } from './icon';
import * as iconSet from './icon-set';

const sizeOf = (icon: React.ReactElement) => {
  const { width, height } = render(icon).UNSAFE_getByType(Svg).props;
  return [width, height];
};

// The last case shows that the style wins per side: width 20 replaces 32, and the height stays.
it.each<[string, IconProps, number[]]>([
  ['its usual size', { name: 'Heart' }, [24, 24]],
  ['the size "custom"', { name: 'Decrease', size: 'custom', style: { width: 6, height: 11 } }, [6, 11]],
  ['a width over the size "lg"', { name: 'Heart', size: 'lg', style: { width: 20 } }, [20, 32]],
])('draws an icon in %s', (_, icon, size) => {
  expect(sizeOf(<Icon {...icon} />)).toEqual(size);
});

// The name is part of the comparison, so a failure tells which icon it was.
it('draws every icon of the set, and keeps it from screen readers, which would call it "image"', () => {
  for (const name of Object.keys(iconSet) as IconName[]) {
    const drawing = render(<Icon name={name} size="sm" />).UNSAFE_getByType(Svg).props;
    expect([name, drawing.width, drawing.height, drawing['aria-hidden']]).toEqual([name, 16, 16, true]);
  }
});

// React logs an error thrown while rendering, hence the silenced console.
it('names the icon that it does not know', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Icon name={'Unicorn' as IconName} />)).toThrow('Unrecognized icon Unicorn');
});
