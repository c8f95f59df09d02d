/*
 * Shows the row with four copies of the sample preview. Each copy gets its own `previewID`,
 * because the row uses it as the key and equal keys would clash.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { sampleCasePreview } from '@/domain/samples/sample-case-preview';
import { CasePreviewsHorizontalList } from './case-previews-horizontal-list';

type Props = React.ComponentProps<typeof CasePreviewsHorizontalList>;

export default {
  title: 'Organisms/CasePreviewsHorizontalList',
  component: CasePreviewsHorizontalList,
  argTypes: { onCasePreviewPress: { action: 'onCasePreviewPress' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { casePreviews: ['1', '2', '3', '4'].map((previewID) => ({ ...sampleCasePreview, previewID })) },
};
