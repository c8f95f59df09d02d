import { MarketOverview } from '../../market-overview/market-overview';
import type { SectionProps } from './section';

export function MarketComparison({ home }: SectionProps) {
  return <MarketOverview home={home} />;
}
