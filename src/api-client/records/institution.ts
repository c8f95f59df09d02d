import type { GisPoint } from './gis-point';

/** A school of a municipality. */
export type Institution = {
  id: string | number;
  externalId?: number;
  name: string;
  type2?: number;
  /** 1012 is a public school, 1013 a private one. */
  type3?: number;
  location?: GisPoint;
  /** Wellbeing, on a scale to 6. */
  overallIndicatorResponse?: number;
  /** Average exam grade, on a scale to 12. */
  principalGPA?: number;
  createdAt?: string;
  updatedAt?: string;
};
