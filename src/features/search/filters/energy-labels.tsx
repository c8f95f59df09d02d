import type { EnergyLabel } from '@/api-client/enums';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { EnergyLabelFilter } from '@/ui/ui-molecules/energy-label-filter/energy-label-filter';
import { useFilter } from './use-filter';

export function EnergyLabels() {
  const selected = useFilter('energyLabels') ?? [];
  const toggle = (label: EnergyLabel) =>
    mobileSearchService.updateFilters({
      energyLabels: selected.includes(label)
        ? selected.filter((other) => other !== label)
        : [...selected, label],
    });
  return <EnergyLabelFilter selected={selected} onSelect={toggle} />;
}
