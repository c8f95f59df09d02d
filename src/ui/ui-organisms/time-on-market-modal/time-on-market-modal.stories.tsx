import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TimeOnMarketModal } from './time-on-market-modal';

type Props = React.ComponentProps<typeof TimeOnMarketModal>;

export default {
  title: 'Organisms/TimeOnMarketModal',
  component: TimeOnMarketModal,
} satisfies StoryMeta<Props>;

export const Primary: StoryVariant = {
  render: () => <Days days={{ 'Hus & Have': 57, Boligtorvet: 142 }} />,
};
export const Extreme: StoryVariant = {
  render: () => (
    <Days
      days={{
        'Hus & Have Blåbæk, Skovby og Mosede': 156,
        'Boligtorvet Lindgren & Overgaard': 102,
        'Ejendomsmæglerne Åbyen Nord ApS': 7,
      }}
    />
  ),
};

function Days({ days }: { days: Record<string, number> }) {
  return (
    <Opener>
      {(isVisible, close) => (
        <TimeOnMarketModal
          isVisible={isVisible}
          total={199}
          byRealtors={Object.entries(days).map(([realtorName, daysOnMarket]) => ({
            realtorName,
            daysOnMarket,
          }))}
          onClose={close}
        />
      )}
    </Opener>
  );
}
