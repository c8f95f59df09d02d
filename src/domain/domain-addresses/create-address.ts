import type { Address, Building } from '@/api-client/records/address';
import type { AddressTimelineEvent } from '@/domain/domain-address-timeline/create-address-timeline';
import { type CaseModel, createCase } from '@/domain/domain-cases/create-case';

/** One property at one address as the stores and screens hold it. */
export type AddressModel = Omit<Address, 'buildings' | 'cases' | 'events'> & {
  buildings: Building[];
  cases?: CaseModel[];
  /** Absent when the history could not be fetched. */
  events?: AddressTimelineEvent[];
  /** The chosen one of `cases`, or the first where none was asked for. */
  case?: CaseModel;
};

export function createAddress(
  address: Address,
  caseID?: string | null,
  events: AddressTimelineEvent[] = [],
): AddressModel {
  const cases = address.cases?.map((listing) => createCase(listing));
  const model: AddressModel = { ...address, buildings: address.buildings ?? [], cases, events };
  if (cases?.length) model.case = caseID ? findCase(cases, caseID) : cases[0];
  return model;
}

function findCase(cases: CaseModel[], caseID: string) {
  return cases.find((candidate) => candidate.caseID.toLowerCase() === caseID.toLowerCase());
}
