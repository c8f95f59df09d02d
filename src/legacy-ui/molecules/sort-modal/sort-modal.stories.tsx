/*
 * Shows the sheet for each of the two kinds of list, each starting from another order.
 */
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SortModal, type SortModalProps } from './sort-modal';

export default { title: 'Older/SortModal', component: SortModal } satisfies StoryMeta<SortModalProps>;

export const ForSale: StoryVariant = {
  render: () => <OpenedModal sortType="cases" sort={{ type: 'timeOnMarket', ascending: true }} />,
};
export const Sold: StoryVariant = {
  render: () => <OpenedModal sortType="soldAddresses" sort={{ type: 'soldDate', ascending: false }} />,
};

/**
 * `Opener` holds whether the sheet is visible, and its `close` is called after "Færdig". The
 * choice itself is only logged.
 */
function OpenedModal(props: Pick<SortModalProps, 'sortType' | 'sort'>) {
  return (
    <Opener>
      {(isVisible, close) => (
        <SortModal
          {...props}
          show={isVisible}
          onSelectSort={(sort) => console.log('onSelectSort', sort)}
          onPressClose={close}
        />
      )}
    </Opener>
  );
}
