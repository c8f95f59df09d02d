import type { Case } from '@/api-client/records/case';
import { resolveInteractionSource } from './interaction-source';
import { mobileBuildCaseOpenHouseRedirectUrl } from './redirect-links';

/** The realtor's own link only tells that one can sign up; people go there by way of the portal. */
export function useOpenHouseRedirectURL(
  home: Pick<Case, 'caseID' | 'nextOpenHouse'> | null | undefined,
): string | undefined {
  if (!home?.nextOpenHouse?.signUpUrl) return undefined;
  return mobileBuildCaseOpenHouseRedirectUrl(home.caseID, resolveInteractionSource(false));
}
