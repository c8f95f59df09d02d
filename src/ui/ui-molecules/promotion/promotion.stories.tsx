import { paddedFrame } from '@/catalogue/frames';
import { SAMPLE_LOGO, SAMPLE_PHOTO } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { PromotionContentLayout } from '@/data-access/promotions/parse-promotion-content';
import { Promotion } from './promotion';

type Props = React.ComponentProps<typeof Promotion>;

export default {
  title: 'Molecules/Promotion',
  component: Promotion,
  decorators: [paddedFrame(20)],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

const ctaText = 'Gå til guides på Kalvora';

export const Text: StoryVariant<Props> = {
  args: {
    layout: PromotionContentLayout.Text,
    headlineText: 'Skal du købe eller sælge bolig?',
    contentText: 'Få tips og vejledning til at komme videre i din boligproces',
    ctaText,
  },
};

export const TextImageAbove: StoryVariant<Props> = {
  args: {
    layout: PromotionContentLayout.TextImageAbove,
    imageUrl: SAMPLE_PHOTO,
    headlineText: 'Boliglån',
    contentText: 'Flere tilbud i én ansøgning.',
    ctaText,
  },
};

export const TextImageLeft: StoryVariant<Props> = {
  args: {
    layout: PromotionContentLayout.TextImageLeft,
    imageUrl: SAMPLE_LOGO,
    headlineText: 'Få dit hjem indbrudssikret',
    contentText: 'Få alle gode råd her på Kalvora, så din flytning bliver en god oplevelse',
    ctaText,
    background: true,
    backgroundColor: '#f7f7f7',
  },
};

export const TextImageRight: StoryVariant<Props> = {
  args: {
    layout: PromotionContentLayout.TextImageRight,
    imageUrl: SAMPLE_LOGO,
    headlineText: 'Få dit hjem indbrudssikret',
    ctaText,
    border: true,
    borderColor: '#cccccc',
  },
};
