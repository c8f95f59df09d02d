import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { type DetailItem, DetailModal, type DetailModalProps } from './detail-modal';

export default {
  title: 'Organisms/DetailModal',
  component: DetailModal,
} satisfies StoryMeta<DetailModalProps>;

const three: DetailItem[] = [1, 2, 3].map((number) => ({
  label: `Label ${number}`,
  value: `Value ${number}`,
}));
const details = [
  { label: 'Label 1', value: 'Fibercement herunder asbest' },
  ...[...three, ...three, ...three, ...three].slice(1),
];

export const Default: StoryVariant = {
  render: () => (
    <Opener>
      {(isVisible, close) => <DetailModal isVisible={isVisible} details={details} onClose={close} />}
    </Opener>
  ),
};
