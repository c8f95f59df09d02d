import { AddressType, GisPointTypeEnum } from '@/api-client/enums';
import type { CasePreview } from '@/api-client/records/case-preview';
import { tabletWidthFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { RealtorFactory } from '@/domain/domain-realtors/realtor-factory';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { CasePreviewListCard } from './case-preview-list-card';

type Props = React.ComponentProps<typeof CasePreviewListCard>;

export default {
  title: 'Molecules/CasePreviewListCard',
  component: CasePreviewListCard,
  decorators: [tabletWidthFrame],
  parameters: { backgrounds: { default: 'White' } },
} satisfies StoryMeta<Props>;

const casePreview: CasePreview = {
  previewID: '0f6c2b1e-8d47-4a35-9b1c-5e7a20d4c683',
  title: 'Charmerende feriehus i naturskønne omgivelser tæt ved en dejlig badestrand.',
  address: {
    type: AddressType.Condo,
    zip: { zipCode: 3250, name: 'Gilleleje' },
    coordinates: { type: GisPointTypeEnum.Epsg4326, lat: 56.12, lon: 12.31 },
    municipality: { name: 'Gribskov', municipalityCode: 270 },
  },
  price: 3_795_000,
  perAreaPrice: 26_538,
  livingArea: 143,
  lotArea: 5000,
  numberOfRooms: 4,
  yearBuilt: 1988,
  realtor: RealtorFactory.build(),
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
