import type { EnergyLabel } from '@/api-client/enums';
import { HeldChoices } from '@/catalogue/held-choices';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { energyLabels } from '@/domain/shared-constants/home-facts';
import { EnergyLabelFilter } from './energy-label-filter';

type Props = React.ComponentProps<typeof EnergyLabelFilter>;

export default {
  title: 'Molecules/EnergyLabelFilter',
  component: EnergyLabelFilter,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  render: () => (
    <HeldChoices<EnergyLabel> count={energyLabels.length}>
      {(selected, toggle) => <EnergyLabelFilter selected={selected} onSelect={toggle} />}
    </HeldChoices>
  ),
};
