import { EnergyLabel } from '@/api-client/enums';
import { centredBox } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UiEnergyLabel } from './ui-energy-label';

type Props = React.ComponentProps<typeof UiEnergyLabel>;

export default {
  title: 'Atoms/EnergyLabel',
  component: UiEnergyLabel,
  decorators: [centredBox],
} satisfies StoryMeta<Props>;

export const A: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.A } };
export const A1: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.A1 } };
export const A2: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.A2 } };
export const A2010: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.A2010 } };
export const A2015: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.A2015 } };
export const A2020: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.A2020 } };
export const B: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.B } };
export const C: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.C } };
export const D: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.D } };
export const E: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.E } };
export const F: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.F } };
export const G: StoryVariant<Props> = { args: { energyLabel: EnergyLabel.G } };
export const None: StoryVariant<Props> = { args: { energyLabel: null } };
