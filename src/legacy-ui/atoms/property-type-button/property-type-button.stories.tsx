import { AddressType } from '@/api-client/enums';
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { colors } from '../../tokens/colors';
import { PropertyTypeButton, type PropertyTypeButtonProps } from './property-type-button';

export default {
  title: 'Older/PropertyTypeButton',
  component: PropertyTypeButton,
  decorators: [paddedFrame(16)],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<PropertyTypeButtonProps>;

const villa = { text: 'Villa', apiType: AddressType.Villa, color: colors.red };

export const Default: StoryVariant<PropertyTypeButtonProps> = { args: villa };
export const Selected: StoryVariant<PropertyTypeButtonProps> = { args: { ...villa, selected: true } };
