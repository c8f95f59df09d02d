import { CaseDistinction } from '@/api-client/enums';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type {
  AddressesPage,
  CasePreviewsPage,
  CasesPage,
  RealtorsPage,
} from '@/api-client/records/search-page';
import { createCasePreview } from '@/data-access/case-previews/create-case-preview';
import { type AddressModel, createAddress } from '@/domain/domain-addresses/create-address';
import { type CaseModel, createCase } from '@/domain/domain-cases/create-case';
import { createRealtor, type RealtorModel } from '@/domain/domain-realtors/create-realtor';

/** The cases stay as the backend sent them. */
export type SearchCasesResult = { totalHits: number; cases: Case[] };

/** These have a total only where the backend sent one. */
export type SearchRentalsResult = { totalHits?: number; cases: CaseModel[] };
export type SearchAddressesResult = { totalHits?: number; addresses: AddressModel[] };
export type SearchPreviewsResult = { totalHits?: number; previews: CasePreview[] };

export type SearchRealtorsResults = { totalHits: number; realtors: RealtorModel[] };

export function toSearchCasesResult(page?: CasesPage): SearchCasesResult {
  return { totalHits: page?.totalHits || 0, cases: page?.cases ?? [] };
}

export function toSearchRentalsResult(page?: CasesPage): SearchRentalsResult {
  // An entry of a list need not tell all that the home's own page does. Without this, its deposit would pass for a price.
  const toRental = (listed: Case) => createCase({ ...listed, distinction: CaseDistinction.Rental });
  return { totalHits: page?.totalHits, cases: (page?.cases ?? []).map(toRental) };
}

export function toSearchAddressesResult(page?: AddressesPage): SearchAddressesResult {
  return {
    totalHits: page?.totalHits,
    addresses: (page?.addresses ?? []).map((address) => createAddress(address)),
  };
}

export function toSearchPreviewsResult(page?: CasePreviewsPage): SearchPreviewsResult {
  return { totalHits: page?.totalHits, previews: (page?.previews ?? []).map(createCasePreview) };
}

/** Realtors come in one page, so their total is their number. */
export function toSearchRealtorsResults(page?: RealtorsPage): SearchRealtorsResults {
  const realtors = (page?.realtors ?? []).map((realtor) => createRealtor(realtor));
  return { totalHits: realtors.length, realtors };
}
