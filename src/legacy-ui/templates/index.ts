export { Page } from './page/page';
