import { render, screen } from '@testing-library/react-native';
import { installDevice } from '@/platform/device/device';
import { createMemoryDevice } from '@/platform/device/memory-device';
import { COLORS } from '@/ui-assets/colors';
import { MobileUiText, type MobileUiTextProps } from './mobile-ui-text';

afterEach(() => installDevice(createMemoryDevice()));

it.each<[string, MobileUiTextProps, object]>([
  ['normal text', {}, { fontSize: 18.2 }],
  ['large text', { type: 'large' }, { fontSize: 20.8 }],
  ['a size of its own', { type: 'large', size: 16 }, { fontSize: 16 }],
])('draws %s on a tablet', (_, props, style) => {
  installDevice(createMemoryDevice({ isTablet: () => true }));
  render(<MobileUiText {...props}>Solgt</MobileUiText>);
  expect(screen.getByText('Solgt')).toHaveStyle(style);
});

it('lets bold text have another colour only through its own prop', () => {
  render(
    <>
      <MobileUiText bold textStyle={{ color: 'red' }}>
        Solgt
      </MobileUiText>
      <MobileUiText bold color="red">
        Til salg
      </MobileUiText>
    </>,
  );
  expect(screen.getByText('Solgt')).toHaveStyle({ color: COLORS.content.primary });
  expect(screen.getByText('Til salg')).toHaveStyle({ color: 'red' });
});
