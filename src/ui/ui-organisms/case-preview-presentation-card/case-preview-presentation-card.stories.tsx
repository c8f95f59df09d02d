/*
 * Shows the card with the sample preview inside a frame with side padding. No `onPress` is given,
 * as the card can be drawn without it.
 */
import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { sampleCasePreview } from '@/domain/samples/sample-case-preview';
import { CasePreviewPresentationCard } from './case-preview-presentation-card';

type Props = React.ComponentProps<typeof CasePreviewPresentationCard>;

export default {
  title: 'Organisms/CasePreviewPresentationCard',
  component: CasePreviewPresentationCard,
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { casePreview: sampleCasePreview } };
