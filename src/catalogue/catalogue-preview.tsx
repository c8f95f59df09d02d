import { withBackgrounds } from '@storybook/addon-ondevice-backgrounds';
import type { Preview } from '@storybook/react-native';
import { StyleSheet, View } from 'react-native';
import { action } from 'storybook/actions';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { COLORS } from '@/ui-assets/colors';

/** The frame of every story. */
export const CataloguePreview: Preview = {
  argsEnhancers: [
    // A callback that a story names itself, even without a value, stays as it is.
    ({ argTypes, initialArgs }) =>
      Object.fromEntries(
        Object.entries(argTypes)
          .filter(([name, type]) => type.action && !(name in initialArgs))
          .map(([name, type]) => [name, action(type.action)]),
      ),
  ],
  decorators: [
    (Story) => (
      // Inside the story, so that an open sheet leaves the catalogue's own buttons free.
      <SheetHost>
        <View style={styles.canvas}>
          <Story />
        </View>
      </SheetHost>
    ),
    withBackgrounds,
  ],
  parameters: {
    backgrounds: {
      default: 'Theme',
      values: [
        { name: 'Theme', value: COLORS.bg.page },
        { name: 'White', value: '#fff' },
      ],
    },
  },
};

const styles = StyleSheet.create({
  canvas: { flex: 1, justifyContent: 'center' },
});
