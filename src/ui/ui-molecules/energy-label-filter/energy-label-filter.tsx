import type { EnergyLabel } from '@/api-client/enums';
import { energyLabels } from '@/domain/shared-constants/home-facts';
import { UiEnergyLabel } from '@/ui/ui-atoms/ui-energy-label/ui-energy-label';
import { SquareOptions } from '../square-options/square-options';

type EnergyLabelFilterProps = {
  selected?: readonly EnergyLabel[];
  onSelect: (label: EnergyLabel) => void;
};

export function EnergyLabelFilter({ selected = [], onSelect }: EnergyLabelFilterProps) {
  return (
    <SquareOptions<EnergyLabel>
      options={energyLabels}
      selected={selected}
      nameOf={(label) => `Energimærke ${label}`}
      onSelect={onSelect}
    >
      {(label) => <UiEnergyLabel energyLabel={label} size="md" />}
    </SquareOptions>
  );
}

export default EnergyLabelFilter;
