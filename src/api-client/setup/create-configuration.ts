import { Configuration } from '@/api-client/request/configuration';
import { identity } from '@/platform/identity/identity';
import { settings } from '@/settings';

/** What every request to the portal's backend carries. */
export function createConfiguration(): Configuration {
  return new Configuration({
    basePath: settings.apiBasePath,
    baseOptions: { headers: { 'X-API-Key': settings.apiKey }, isToPortal: true },
    accessToken: fetchAccessToken,
  });
}

/** Asks anew for every request, so that a refreshed or revoked token counts at once. */
async function fetchAccessToken(): Promise<string> {
  try {
    const { tokens } = await identity.fetchAuthSession();
    if (!tokens?.accessToken) throw new Error('Failed to get token from auth session!');
    return tokens.accessToken.toString();
  } catch (error) {
    console.log('Failed to fetch JWT:', error);
    return '';
  }
}
