/** Where the web site publishes a file of its editors; on the web site itself no base is needed. */
export function contentEndpoint(contentBaseUrl: string, path: string): string {
  return (contentBaseUrl || '/s3-json') + path;
}
