export { MobileUiButton } from './mobile-ui-button/mobile-ui-button';
export { MobileUiIcon } from './mobile-ui-icon/mobile-ui-icon';
export { MobileUiSwitch } from './mobile-ui-switch/mobile-ui-switch';
export { MobileUiText } from './mobile-ui-text/mobile-ui-text';
export { PageLoader } from './page-loader/page-loader';
export { Pressable } from './pressable/pressable';
export { RoundedIconButton } from './rounded-icon-button/rounded-icon-button';
