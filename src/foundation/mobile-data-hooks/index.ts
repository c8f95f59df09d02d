export { useUser } from './account/use-user';
