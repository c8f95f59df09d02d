import { Description } from '../../case-sections/description';
import { Pictures } from '../../case-sections/pictures';
import { Place } from '../../case-sections/place';
import { SchoolsNearby } from '../../case-sections/schools-nearby';
import { SponsoredContent } from '../../case-sections/sponsored-content';
import { TravelTimes } from '../../case-sections/travel-times';
import type { PageSectionEntry } from '../../home-page/page-sections';
import { MarketOverview } from '../../market-overview/market-overview';
import { PROMOTIONS_ROOM } from '../../mobile-promotions/presentation-promotions';
import { Details } from './details';
import { Financing } from './financing';
import { PriceHistory } from './price-history';
import { Realtor } from './realtor';
import type { SectionProps } from './section-props';
import { SimilarHomes } from './similar-homes';
import { SoldNearby } from './sold-nearby';
import { TimeOnMarket } from './time-on-market';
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
  { name: 'market-comparison', Section: MarketOverview, room: 640 },
  { name: 'sold-nearby', Section: SoldNearby, room: 550 },
  { name: 'schools-nearby', Section: SchoolsNearby, room: 560 },
  { name: 'visit-statistics', Section: VisitStatistics, room: 340, seenAs: 'market stats' },
  { name: 'similar-homes', Section: SimilarHomes, room: 480 },
  { name: 'realtor', Section: Realtor, seenAs: 'agent reference' },
];
