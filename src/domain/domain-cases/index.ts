export {
  CaseInteractionInteractionSourceEnum as CaseInteractionSource,
  CaseLabel,
  CaseStatisticAddressType,
  CaseStatisticLocationType,
  CaseStatisticType,
  CaseTimelineEventType,
  InteractionType as CaseInteractionType,
} from '@/api-client/enums';
export { CaseFactory } from './case-factory';
export { type CaseModel, createCase } from './create-case';
