import { settings } from '@/settings';

/** Of a picture. Placeholders stand at the portal's web site. */
export function absoluteUrl(url = ''): string {
  return url.startsWith('http') ? url : settings.webOrigin + url;
}
