/*
 * Registers two weights of one typeface with the canvas library, once per process, so that text
 * drawn afterwards can use them.
 */
import { dirname, join } from 'node:path';
import { GlobalFonts } from '@napi-rs/canvas';

const FILES = ['500Medium/Inter_500Medium.ttf', '600SemiBold/Inter_600SemiBold.ttf'];

/** The app's own typeface, under the name "Kalvora". */
export function registerFonts() {
  if (GlobalFonts.has('Kalvora')) return;
  const folder = dirname(require.resolve('@expo-google-fonts/inter/package.json'));
  for (const file of FILES) GlobalFonts.registerFromPath(join(folder, file), 'Kalvora');
}
