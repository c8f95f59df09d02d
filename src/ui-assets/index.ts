export { COLORS } from './colors';
export { Icon } from './icon/icon';
export * from './icon/icon-set';
