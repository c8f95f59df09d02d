import { DisplayOn } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { sidePaddedFrame } from '@/catalogue/frames';
import { SAMPLE_LOGO } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import {
  type PromotionContent,
  PromotionContentLayout,
} from '@/data-access/promotions/parse-promotion-content';
import { PromotionsSection } from './promotions-section';

type Props = React.ComponentProps<typeof PromotionsSection>;

export default {
  title: 'Organisms/PromotionsSection',
  component: PromotionsSection,
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

const content: PromotionContent = {
  layout: PromotionContentLayout.TextImageLeft,
  imageUrl: SAMPLE_LOGO,
  headlineText: 'Få dit hjem indbrudssikret',
  contentText: 'Få alle gode råd her på Kalvora, så din flytning bliver en god oplevelse',
  background: true,
  backgroundColor: '#f7f7f7',
};
const foo: PromotionRecord = {
  promotionID: '1',
  serialID: '1',
  name: 'foo promo',
  promoterID: 'foo',
  rank: 1,
  isAdvertisement: true,
  createdAt: '2021-08-01T00:00:00.000Z',
  updatedAt: '2021-08-01T00:00:00.000Z',
  limits: { user: null },
  content: JSON.stringify(content),
  displayOn: DisplayOn.PropertyDetailPage,
};
const bar: PromotionRecord = {
  ...foo,
  promotionID: '2',
  serialID: '2',
  name: 'bar promo',
  promoterID: 'bar',
  rank: 2,
};
const callbacks: Pick<Props, 'onPress' | 'onView'> = {
  onPress: (promotion) => console.log('onPress', promotion),
  onView: (promotion) => console.log('onView', promotion),
};

export const Presentation: StoryVariant<Props> = {
  args: { ...callbacks, title: 'Sponsoreret indhold', promotions: [foo, bar] },
};
export const ResultsList: StoryVariant<Props> = {
  args: {
    ...callbacks,
    promotions: [
      {
        ...foo,
        content: JSON.stringify({ ...content, border: true, borderColor: '#cccccc', background: false }),
      },
    ],
  },
};
