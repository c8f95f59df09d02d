import Constants from 'expo-constants';
import { installBundleOrigin } from './bundle-origin';

const host = Constants.expoConfig?.hostUri;
installBundleOrigin(host ? `http://${host}` : '');
