import { View } from 'react-native';
import { EnergyLabel } from '@/api-client/enums';
import { Icon, type IconSize } from '@/ui-assets/icon/icon';

type UiEnergyLabelProps = { energyLabel?: string | null; size?: IconSize };

const LABELS: readonly EnergyLabel[] = Object.values(EnergyLabel);

export function UiEnergyLabel({ energyLabel, size = 'lg' }: UiEnergyLabelProps) {
  const label = LABELS.find((known) => known === energyLabel);
  return (
    <View accessible role="img" aria-label={label ? `Energimærke ${label}` : 'Intet energimærke'}>
      <Icon name={label ?? 'None'} size={size} />
    </View>
  );
}

export default UiEnergyLabel;
