export { createForeclosureSummary, type ForeclosureSummary } from './create-foreclosure-summary';
export { ForeclosureSummaryFactory } from './foreclosure-summary-factory';
