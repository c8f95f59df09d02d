export {
  CaseInteractionInteractionSourceEnum as CaseInteractionSource,
  CaseLabel,
  CaseStatisticAddressType,
  CaseStatisticLocationType,
  CaseStatisticType,
  CaseTimelineEventType,
  InteractionType as CaseInteractionType,
} from '@/api-client/enums';
export { CasesQuery, casesQuery } from '@/data-access/cases/cases-query';
export { CasesService, casesService } from '@/data-access/cases/cases-service';
export { CaseFactory } from './case-factory';
export { type CaseModel, createCase } from './create-case';
