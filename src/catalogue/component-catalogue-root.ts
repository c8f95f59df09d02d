/// <reference types="@storybook/react-native/metro-env" />
import '@storybook/addon-ondevice-controls/register';
import '@storybook/addon-ondevice-actions/register';
import '@storybook/addon-ondevice-backgrounds/register';
import '@storybook/addon-ondevice-notes/register';
import { start } from '@storybook/react-native';
import * as toolPreview from '@storybook/react-native/preview';
import { storage } from '../platform/storage/storage';
import { CataloguePreview } from './catalogue-preview';

const STORIES = /\.stories\.tsx$/;

const catalogue = start({
  annotations: [toolPreview, CataloguePreview],
  storyEntries: [
    {
      titlePrefix: '',
      directory: './src',
      files: '**/*.stories.tsx',
      importPathMatcher: STORIES,
      req: require.context('..', true, /\.stories\.tsx$/),
    },
  ],
});

/** Every component in all its states. It takes the place of the app: see `npm run catalogue`. */
export const ComponentCatalogueRoot = catalogue.getStorybookUI({
  storage: { getItem: storage.getItem, setItem: storage.setItem },
});
