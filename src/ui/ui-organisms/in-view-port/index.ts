export { InViewPort } from './in-view-port';
