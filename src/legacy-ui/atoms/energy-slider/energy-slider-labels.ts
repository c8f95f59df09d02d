import { EnergyLabel } from '@/api-client/enums';
import { colors } from '../../tokens/colors';

const { green, lightgreen, yellow, red } = colors.theme;

export const energySliderLabels = [
  { tag: 'A', color: green[700], energyLabel: EnergyLabel.A },
  { tag: 'B', color: lightgreen.DEFAULT, energyLabel: EnergyLabel.B },
  { tag: 'C', color: '#DAC124', energyLabel: EnergyLabel.C },
  { tag: 'D', color: yellow.DEFAULT, energyLabel: EnergyLabel.D },
  { tag: 'E', color: '#F0582A', energyLabel: EnergyLabel.E },
  { tag: 'F', color: colors.red, energyLabel: EnergyLabel.F },
  { tag: 'G', color: red[700], energyLabel: EnergyLabel.G },
] as const;
