import type {
  EnergyLabelRecommendationEnergyLabelCurrentEnum,
  EnergyLabelRecommendationEnergyLabelRecommendedEnum,
} from '@/api-client/enums';

export type EnergyLabelRecommendation = {
  energyLabelCurrent: EnergyLabelRecommendationEnergyLabelCurrentEnum;
  /** What the recommended improvements would reach. */
  energyLabelRecommended: EnergyLabelRecommendationEnergyLabelRecommendedEnum;
  /** The profitable improvements, handed on unread. */
  savings?: unknown;
};
