import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { InputField, type InputFieldProps } from './input-field';

export default {
  title: 'Older/InputField',
  component: InputField,
  decorators: [paddedFrame(16)],
  argTypes: {
    onChangeValue: { action: 'onChangeValue' },
    onFinishEditing: { action: 'onFinishEditing' },
    onPressRightText: { action: 'onPressRightText' },
  },
} satisfies StoryMeta<InputFieldProps>;

export const Empty: StoryVariant<InputFieldProps> = { args: { placeHolder: 'E-mail' } };
export const Filled: StoryVariant<InputFieldProps> = {
  args: {
    'aria-label': 'Adgangskode',
    value: 'hemmelig',
    secureTextEntry: true,
    canDelete: true,
    rightText: 'Vis adgangskode',
  },
};
export const Refused: StoryVariant<InputFieldProps> = {
  args: {
    'aria-label': 'E-mail',
    value: 'anna@example',
    canDelete: true,
    notAccepted: true,
    notAcceptedText: 'Skriv din e-mail',
    notAcceptedPress: () => console.log('notAcceptedPress'),
  },
};
