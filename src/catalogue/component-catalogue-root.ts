/// <reference types="@storybook/react-native/metro-env" />
import '@storybook/addon-ondevice-controls/register';
import '@storybook/addon-ondevice-actions/register';
import '@storybook/addon-ondevice-backgrounds/register';
import '@storybook/addon-ondevice-notes/register';
import { start } from '@storybook/react-native';
import * as toolPreview from '@storybook/react-native/preview';
import { storage } from '@/platform/storage/storage';
import { CataloguePreview } from './catalogue-preview';

const STORIES = /\.stories\.tsx$/;
const stories = require.context('..', true, /\.stories\.tsx$/);

const catalogue = start({
  annotations: [toolPreview, CataloguePreview],
  storyEntries: [
    {
      titlePrefix: '',
      directory: './src',
      files: '**/*.stories.tsx',
      importPathMatcher: STORIES,
      req: Object.assign(withPlace, { keys: stories.keys }),
    },
  ],
});

/** Every component in all its states. It takes the place of the app: see `npm run catalogue`. */
export const ComponentCatalogueRoot = catalogue.getStorybookUI({
  storage: { getItem: storage.getItem, setItem: storage.setItem },
});

/** Tells in the panel "Notes" where a component lies, for whoever wants to change it. */
function withPlace(path: string) {
  const { default: meta, ...variants } = stories(path);
  const folder = path.replace('./', 'src/').replace(/[^/]+$/, '');
  const notes = `This component lies in \`${folder}\`. What you change there shows here at once.`;
  return { ...variants, default: { ...meta, parameters: { ...meta.parameters, notes } } };
}
