import { CaseDistinction } from '@/api-client/enums';
import type { Case } from '@/api-client/records/case';

export function isForRent({ distinction }: Pick<Case, 'distinction'>): boolean {
  return distinction === CaseDistinction.Rental;
}
