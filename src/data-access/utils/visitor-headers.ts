/** What the web site's server knows of the visitor for whom it reports an event. The app sends none of it. */
export type InteractionHeaderData = {
  clientIP?: string;
  userAgent?: string;
  browserWidth?: string | number;
  browserHeight?: string | number;
};

export function visitorHeaders(
  fingerprint?: string,
  { clientIP, userAgent, browserWidth, browserHeight }: InteractionHeaderData = {},
) {
  return {
    'X-KV-Fingerprint': fingerprint,
    'X-KV-Client-IP': clientIP,
    'X-KV-User-Agent': userAgent,
    'X-KV-Browser-Width': browserWidth?.toString(),
    'X-KV-Browser-Height': browserHeight?.toString(),
  };
}
