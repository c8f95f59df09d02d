import type { CaseModel } from '@/domain/domain-cases/create-case';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { formatNumber } from '@/domain/shared-formatters/format-number';

/** Of the homes sold in an area lately. */
export type MarketAverages = {
  avgSoldPrice?: number;
  avgPerAreaSoldPrice?: number;
  /** In days. */
  avgSoldTimeOnMarket?: number;
  avgPriceChangePercentage?: number;
};

export type MarketCardTexts = {
  title: string;
  /** Of the home itself. */
  fact: string;
  /** What stands before and after the highlighted figure. */
  description: readonly [string, string];
  highlighted: string;
};

type ComparedHome = Pick<
  CaseModel,
  'addressType' | 'priceCash' | 'perAreaPrice' | 'priceChangePercentage' | 'timeOnMarket'
>;

/** The home against the averages of its area, without the cards whose figures are missing. */
export function marketCards(
  home: ComparedHome,
  averages: MarketAverages,
  locationLabel: string,
): MarketCardTexts[] {
  const { addressType, priceCash, perAreaPrice, priceChangePercentage, timeOnMarket } = home;
  const { avgSoldPrice, avgPerAreaSoldPrice, avgSoldTimeOnMarket, avgPriceChangePercentage } = averages;
  const perAreaDifference = differencePercentage(perAreaPrice, avgPerAreaSoldPrice);
  const priceDifference = differencePercentage(priceCash, avgSoldPrice);
  const days = timeOnMarket?.current?.days;

  const cards: (MarketCardTexts | false)[] = [
    !!perAreaDifference && {
      title: 'Udbudspris pr. m²',
      fact: formatKroner(perAreaPrice ?? 0, 'kr./m²'),
      description: ['Udbudspris pr. m² er', `${direction(perAreaDifference)} end gns. m² salgspris`],
      highlighted: `${shortly(perAreaDifference)}%`,
    },
    !!priceDifference && {
      title: 'Udbudspris',
      fact: formatKroner(priceCash ?? 0),
      description: ['Udbudssprisen er', `${direction(priceDifference)} end gns. salgspris`],
      highlighted: `${shortly(priceDifference)}%`,
    },
    !!avgPriceChangePercentage && {
      title: 'Prisafslag',
      // A price that went up is no reduction.
      fact: `${priceChangePercentage && priceChangePercentage < 0 ? priceChangePercentage : '-'}%`,
      description: [`Gns. prisafslag for ${formatAddressType(addressType, 'lower')} er`, ''],
      highlighted: `${shortly(avgPriceChangePercentage)}%`,
    },
    !!avgSoldTimeOnMarket && {
      title: 'Dage til salg',
      fact: `${days === undefined ? '-' : formatNumber(days)} dage`,
      description: [`Den gns. salgstid i ${locationLabel} er`, ''],
      highlighted: `${formatNumber(Math.round(avgSoldTimeOnMarket))} dage.`,
    },
  ];
  return cards.filter((card) => card !== false);
}

/** Nothing to tell without both figures, and where they are the same. */
function differencePercentage(value?: number, average?: number) {
  return value && average ? ((value - average) / average) * 100 : 0;
}

function direction(difference: number) {
  return difference > 0 ? 'højere' : 'lavere';
}

function shortly(percentage: number) {
  return formatNumber(Math.abs(percentage), undefined, { notation: 'compact', maximumSignificantDigits: 3 });
}
