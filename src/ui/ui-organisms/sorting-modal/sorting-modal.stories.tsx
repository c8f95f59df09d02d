import { useState } from 'react';
import { SearchCasesSortBy } from '@/api-client/enums';
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SortingModal, type SortingModalProps, type SortSelection } from './sorting-modal';

export default {
  title: 'Organisms/SortingModal',
  component: SortingModal,
} satisfies StoryMeta<SortingModalProps>;

export const Primary: StoryVariant = { render: () => <Choosing /> };

function Choosing() {
  const [active, setActive] = useState<SortSelection>({
    type: SearchCasesSortBy.TimeOnMarket,
    ascending: true,
  });
  return (
    <Opener>
      {(isVisible, close) => (
        <SortingModal isVisible={isVisible} active={active} onSelectSort={setActive} onClose={close} />
      )}
    </Opener>
  );
}
