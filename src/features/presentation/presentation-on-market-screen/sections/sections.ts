import type { PageSectionEntry } from '../../home-page/page-sections';
import { PROMOTIONS_ROOM } from '../../mobile-promotions/presentation-promotions';
import { Description } from './description';
import { Details } from './details';
import { Financing } from './financing';
import { MarketComparison } from './market-comparison';
import { Pictures } from './pictures';
import { Place } from './place';
import { PriceHistory } from './price-history';
import { Realtor } from './realtor';
import { SchoolsNearby } from './schools-nearby';
import type { SectionProps } from './section';
import { SimilarHomes } from './similar-homes';
import { SoldNearby } from './sold-nearby';
import { SponsoredContent } from './sponsored-content';
import { TimeOnMarket } from './time-on-market';
import { TravelTimes } from './travel-times';
import { VisitStatistics } from './visit-statistics';

/** The page from top to bottom. */
export const SECTIONS: readonly PageSectionEntry<SectionProps>[] = [
  { name: 'pictures', Section: Pictures },
  { name: 'details', Section: Details },
  { name: 'place', Section: Place },
  { name: 'travel-times', Section: TravelTimes },
  { name: 'description', Section: Description, seenAs: 'description' },
  { name: 'time-on-market', Section: TimeOnMarket, seenAs: 'time on market' },
  { name: 'financing', Section: Financing },
  { name: 'sponsored-content', Section: SponsoredContent, room: PROMOTIONS_ROOM },
  { name: 'price-history', Section: PriceHistory, room: 420, seenAs: 'previous prices' },
  { name: 'market-comparison', Section: MarketComparison, room: 640 },
  { name: 'sold-nearby', Section: SoldNearby, room: 550 },
  { name: 'schools-nearby', Section: SchoolsNearby, room: 560 },
  { name: 'visit-statistics', Section: VisitStatistics, room: 340, seenAs: 'market stats' },
  { name: 'similar-homes', Section: SimilarHomes, room: 480 },
  { name: 'realtor', Section: Realtor, seenAs: 'agent reference' },
];
