export * from './atoms';
export { locale } from './locale/da';
export * from './molecules';
export * from './organisms';
export * from './templates';
export * from './tokens';
