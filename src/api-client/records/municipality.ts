import type { MunicipalityPlanStatus, MunicipalityPlanType } from '@/api-client/enums';

export type Municipality = {
  /** A number, and so without leading zeros. */
  municipalityCode: number;
  name: string;
  population?: number;
  incomeTax?: number;
  landValueTax?: number;
  numberOfSchools?: number;
  municipalityUrl?: string;
  plandataUrl?: string;
};

/** A municipal or local plan that covers an address. Its other fields are handed on unread. */
export type MunicipalityPlan = {
  type: MunicipalityPlanType;
  status: MunicipalityPlanStatus;
  [field: string]: unknown;
};

export type AdditionalCityName = {
  name: string;
  [field: string]: unknown;
};
