import { AddressType } from '@/api-client/enums';
import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressPresentationCard } from './address-presentation-card';

type Props = React.ComponentProps<typeof AddressPresentationCard>;

export default {
  title: 'Organisms/AddressPresentationCard',
  component: AddressPresentationCard,
  argTypes: { onPress: { action: 'onPress' } },
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

const address: Props['address'] = {
  roadName: 'Gammel Skovbrynsvej ved Mosen',
  houseNumber: '114',
  zipCode: 6999,
  cityName: 'Blåbæk',
};

export const Default: StoryVariant<Props> = { args: { address, type: AddressType.FullYearPlot } };
export const Secondary: StoryVariant<Props> = {
  args: { address, type: AddressType.Villa, secondaryType: AddressType.HolidayHouse },
};
