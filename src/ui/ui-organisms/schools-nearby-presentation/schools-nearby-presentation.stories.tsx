import { GisPointTypeEnum } from '@/api-client/enums';
import { scrollingFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { COLORS } from '@/ui-assets/colors';
import { SchoolsNearbyPresentation } from './schools-nearby-presentation';

type Props = React.ComponentProps<typeof SchoolsNearbyPresentation>;

export default {
  title: 'Organisms/SchoolsNearbyPresentation',
  component: SchoolsNearbyPresentation,
  decorators: [scrollingFrame({ padding: 24, backgroundColor: COLORS.white })],
} satisfies StoryMeta<Props>;

const PUBLIC = 1012;
const PRIVATE = 1013;

export const Default: StoryVariant<Props> = {
  args: {
    address: AddressFactory.build(),
    institutions: [1, 2, 3, 4, 5, 1, 2, 3, 4, 5].map((number, position) => ({
      id: position,
      externalId: number,
      name: `Skole ${number}`,
      type2: 101,
      type3: number <= 2 ? PRIVATE : PUBLIC,
      location: { type: GisPointTypeEnum.Epsg4326, lat: 55.7, lon: 12.5 },
      ...(number === 1 && { overallIndicatorResponse: 2.4, principalGPA: 2.4 }),
    })),
  },
};
