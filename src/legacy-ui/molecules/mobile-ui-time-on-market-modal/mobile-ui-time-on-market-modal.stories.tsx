import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import {
  MobileUiTimeOnMarketModal,
  type MobileUiTimeOnMarketModalProps,
} from './mobile-ui-time-on-market-modal';

export default {
  title: 'Older/MobileUiTimeOnMarketModal',
  component: MobileUiTimeOnMarketModal,
} satisfies StoryMeta<MobileUiTimeOnMarketModalProps>;

export const Default: StoryVariant = {
  render: () => (
    <Opener>
      {(isVisible, close) => (
        <MobileUiTimeOnMarketModal
          isVisible={isVisible}
          caseTimeOnMarket={{
            total: {
              days: 199,
              realtors: [
                { realtorName: 'Hus & Have Blåbæk, Skovby og Mosede', days: 57 },
                { realtorName: 'Boligtorvet', days: 142 },
              ],
            },
          }}
          onClose={close}
        />
      )}
    </Opener>
  ),
};
