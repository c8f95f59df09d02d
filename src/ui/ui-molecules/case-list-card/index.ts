export { CaseListCard } from './case-list-card';
