export { TimeOnMarketCard, type TimeOnMarketSummary } from './time-on-market-card';
