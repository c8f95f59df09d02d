export { AlertCard } from './alert-card';
