/** The server that the app's code came from, such as "http://192.168.1.5:8081"; empty when it came with the app. */
export function bundleOrigin(): string {
  return installed ?? (typeof location === 'undefined' ? '' : location.origin);
}

export function installBundleOrigin(origin: string) {
  installed = origin;
}

let installed: string | undefined;
