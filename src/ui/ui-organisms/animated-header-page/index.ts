export { AnimatedHeaderPage } from './animated-header-page';
