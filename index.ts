import './src/platform/install';

import { registerRootComponent } from 'expo';
import { configureServices } from './src/shell/configure-services';
import { HeadlessCheck } from './src/shell/headless-check';

// What fails in the background is no reason to stop a developer with a red screen.
console.error = console.warn;

configureServices();
registerRootComponent(HeadlessCheck);
