import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { installBundleOrigin } from './bundle-origin';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string };
}

const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants();
installBundleOrigin(/^https?:\/\/[^/]+/.exec(scriptURL)?.[0] ?? '');
