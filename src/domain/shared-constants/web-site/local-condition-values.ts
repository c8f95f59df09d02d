/**
 * Holds the Danish words for water hardness and for risk, both as named values and as lists that
 * run from the lowest step to the highest, as the keys are written.
 */
export const WaterHardnessValue = {
  verySoft: 'Meget blødt',
  soft: 'Blødt',
  medium: 'Middel',
  hard: 'Hårdt',
  veryHard: 'Meget hårdt',
} as const;
export const waterHardnessValue = Object.values(WaterHardnessValue);

export const RiskValues = {
  veryLow: 'Meget lav',
  low: 'Lav',
  medium: 'Middel',
  high: 'Høj',
  veryHigh: 'Meget høj',
} as const;
export const riskValues = Object.values(RiskValues);
