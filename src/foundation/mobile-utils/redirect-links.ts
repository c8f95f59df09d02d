import {
  buildCaseOpenHouseRedirectUrl,
  buildCaseRedirectUrl,
} from '@/domain/shared-constants/redirect-links';
import { settings } from '@/settings';
import { resolveInteractionSource } from './interaction-source';

/** Leads to the home's page at its realtor. */
export function mobileBuildCaseRedirectUrl(
  caseID: string,
  fromPushNotification = false,
  highlighted = false,
): string {
  const source = `is=${resolveInteractionSource(fromPushNotification)}`;
  return buildCaseRedirectUrl(caseID, settings.webOrigin, source, highlighted);
}

/** Leads to where the realtor takes names for the next open house. */
export function mobileBuildCaseOpenHouseRedirectUrl(caseID: string, source: string): string {
  return buildCaseOpenHouseRedirectUrl(caseID, settings.webOrigin, `is=${source}`);
}
