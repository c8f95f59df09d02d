import { after } from 'node:test';
import { type Browser, chromium } from 'playwright-core';
import { findChromium, HOW_TO_NAME_CHROMIUM } from '../../scripts/chromium.mjs';

let launched: Promise<Browser> | undefined;
after(async () => (await launched)?.close());

/** One browser for all journeys of a file. */
export function browser() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_NAME_CHROMIUM);
  // Everything that the app needs has a stand-in here: a request to the outside has to fail.
  const args = ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1'];
  launched ??= chromium.launch({ executablePath, args });
  return launched;
}
