import { tabletWidthFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { sampleCasePreview } from '@/domain/samples/sample-case-preview';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { CasePreviewListCard } from './case-preview-list-card';

type Props = React.ComponentProps<typeof CasePreviewListCard>;

export default {
  title: 'Molecules/CasePreviewListCard',
  component: CasePreviewListCard,
  decorators: [tabletWidthFrame],
  parameters: { backgrounds: { default: 'White' } },
} satisfies StoryMeta<Props>;

const casePreview = {
  ...sampleCasePreview,
  title: 'Charmerende feriehus i naturskønne omgivelser tæt ved en dejlig badestrand.',
};

export const Default = {
  args: {
    casePreview,
    style: { paddingHorizontal: 24 },
    width: isTablet ? 375 : undefined,
    onToggleFavorite: (previewID) => console.log('Toggled favorite for', previewID),
    onPress: (previewID) => console.log('Pressed', previewID),
  },
} satisfies StoryVariant<Props>;

export const NoTitle: StoryVariant<Props> = {
  args: { ...Default.args, casePreview: { ...casePreview, title: undefined } },
};
