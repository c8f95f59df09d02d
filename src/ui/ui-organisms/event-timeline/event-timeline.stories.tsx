import { AddressTimelineEventTypeEnum } from '@/api-client/enums';
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { COLORS } from '@/ui-assets/colors';
import { EventTimeline } from './event-timeline';

type Props = React.ComponentProps<typeof EventTimeline>;

export default {
  title: 'Organisms/EventTimeline',
  component: EventTimeline,
  decorators: [frame({ backgroundColor: COLORS.white, paddingHorizontal: 24, paddingVertical: 40 })],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    addressTimelineEvents: [
      event('Closed', '2021-01-01'),
      event('Built', '2021-01-01'),
      event('Open', '2021-01-01'),
      event('PriceChange', '2021-01-01'),
      event('Renovated', '1111-01-01'),
      event('Sold', '1998-01-01'),
    ],
  },
};

function event(label: keyof typeof AddressTimelineEventTypeEnum, at: string) {
  return { type: AddressTimelineEventTypeEnum[label], at, title: 'Built', label, price: 1_000_000 };
}
