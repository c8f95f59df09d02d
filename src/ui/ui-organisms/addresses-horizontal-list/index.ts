export { AddressesHorizontalList } from './addresses-horizontal-list';
