/*
 * Draws an energy label that suits the year a house was built. A label repeated in a row is drawn
 * more often: for 1950, D fills two of five places.
 */
import { EnergyLabel } from '@/api-client/enums';
import type { Chance } from './chance';

/** From the oldest houses to the newest. */
const LABELS: readonly (readonly [until: number, labels: readonly EnergyLabel[]])[] = [
  [1930, [EnergyLabel.D, EnergyLabel.E, EnergyLabel.E, EnergyLabel.F, EnergyLabel.G, EnergyLabel.C]],
  [1960, [EnergyLabel.C, EnergyLabel.D, EnergyLabel.D, EnergyLabel.E, EnergyLabel.F]],
  [1979, [EnergyLabel.C, EnergyLabel.C, EnergyLabel.D, EnergyLabel.D, EnergyLabel.E]],
  [1998, [EnergyLabel.B, EnergyLabel.C, EnergyLabel.C, EnergyLabel.D]],
  [2008, [EnergyLabel.B, EnergyLabel.B, EnergyLabel.C]],
  [2013, [EnergyLabel.A2010, EnergyLabel.B]],
  [2019, [EnergyLabel.A2015, EnergyLabel.A2010]],
  [2023, [EnergyLabel.A2020, EnergyLabel.A2015]],
  [9999, [EnergyLabel.A2020]],
];

export function energyLabelOf(yearBuilt: number, chance: Chance) {
  // Some houses have none yet.
  if (chance.happens(0.04)) return undefined;
  // The first row that reaches the year is used, so rows must stay in ascending order: 1979 takes
  // the third row, 1980 the fourth.
  const [, labels = []] = LABELS.find(([until]) => yearBuilt <= until) ?? [];
  return chance.pick(labels);
}
