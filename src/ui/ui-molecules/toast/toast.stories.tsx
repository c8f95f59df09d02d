import { paddedFrame } from '@/catalogue/frames';
import { SAMPLE_PHOTO } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { FlashMessageType, FlashMessageVariant } from '@/domain/shared-constants/flash-message';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { settings } from '@/settings';
import { Toast } from './toast';

type Props = React.ComponentProps<typeof Toast>;

export default {
  title: 'Molecules/Toast',
  component: Toast,
  decorators: [paddedFrame(16)],
} satisfies StoryMeta<Props>;

const CANNOT_SHOW = 'Vi kan ikke vise siden i øjeblikket';
const FILLER = 'Lorem ipsum dolor sit amet. Consectetur adipiscing elit.';

export const Favorites = {
  args: {
    title: 'Boligen er gemt.',
    message: 'Se den under ‘Gemte’',
    imageUrl: SAMPLE_PHOTO,
    variant: FlashMessageVariant.Favorites,
    type: FlashMessageType.Success,
  },
} satisfies StoryVariant<Props>;

export const Placeholder: StoryVariant<Props> = {
  args: { ...Favorites.args, imageUrl: settings.webOrigin + caseImagePlaceholder },
};

export const InfoSimple: StoryVariant<Props> = { args: { title: CANNOT_SHOW, message: '' } };

export const Info: StoryVariant<Props> = { args: { title: CANNOT_SHOW, message: FILLER } };

export const WarningSimple: StoryVariant<Props> = {
  args: { title: 'Simple warning', message: '', type: FlashMessageType.Warning },
};

export const Warning: StoryVariant<Props> = {
  args: { title: 'Warning title', message: FILLER, type: FlashMessageType.Warning },
};

export const ErrorSimple: StoryVariant<Props> = {
  args: { title: CANNOT_SHOW, message: '', type: FlashMessageType.Error },
};

// biome-ignore lint/suspicious/noShadowRestrictedNames: the story's name
export const Error: StoryVariant<Props> = {
  args: { title: CANNOT_SHOW, message: FILLER, type: FlashMessageType.Error },
};

export const SuccessSimple: StoryVariant<Props> = {
  args: { title: 'A positive message', message: '', type: FlashMessageType.Success },
};

export const Success: StoryVariant<Props> = {
  args: { title: 'A positive message', message: FILLER, type: FlashMessageType.Success },
};
