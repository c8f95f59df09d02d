/*
 * Makes promotion records from a fixed list of advertisements. The place in the list becomes the
 * rank and also picks the home whose picture is shown. What the reader sees travels as a JSON
 * string in content, while the limit on views stays outside it.
 */
import { PromotionInteractionType, PromotionLimitPrecision } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { Chance } from '../world/chance';
import { createID } from '../world/ids';
import type { World } from '../world/world';

type Advertisement = {
  name: string;
  headlineText: string;
  contentText: string;
  ctaText: string;
  /**
   * Any layout but 'text' gets an imageUrl in its content, so a new layout without a picture needs
   * its own exception there.
   */
  layout: 'text' | 'text_image_above' | 'text_image_left' | 'text_image_right';
  backgroundColor: string;
  /**
   * Becomes a daily limit for each user. Left out, or 0, it gives no limit at all: limits.user is
   * then null.
   */
  viewsPerDay?: number;
};

/** Of invented firms. */
const ADVERTISEMENTS: readonly Advertisement[] = [
  {
    name: 'Grøn Flytning',
    headlineText: 'Skal I snart flytte?',
    contentText: 'Få tre tilbud på flytningen, og spar turen med den lånte trailer.',
    ctaText: 'Få tilbud',
    layout: 'text',
    backgroundColor: '#E8F1EC',
  },
  {
    name: 'Køkkenværkstedet',
    headlineText: 'Nyt køkken i det nye hjem',
    contentText: 'Snedkerbyggede køkkener i eg og ask, tegnet til jeres rum.',
    ctaText: 'Se køkkener',
    layout: 'text_image_above',
    backgroundColor: '#F4EFE8',
    viewsPerDay: 40,
  },
  {
    name: 'Tjek Huset',
    headlineText: 'Kend huset, før du køber',
    contentText: 'En byggesagkyndig går boligen igennem sammen med dig.',
    ctaText: 'Book et tjek',
    layout: 'text',
    backgroundColor: '#E9EEF5',
  },
  {
    name: 'Varmt Hjem',
    headlineText: 'Skift til varmepumpe',
    contentText: 'Beregn, hvad I kan spare på varmen, og om I kan få tilskud.',
    ctaText: 'Beregn besparelse',
    layout: 'text_image_left',
    backgroundColor: '#F1F4E6',
  },
  {
    name: 'Hjemforsikring',
    headlineText: 'Forsikring fra den dag, I får nøglerne',
    contentText: 'Saml hus, indbo og ejerskifte ét sted, og få svar på under et minut.',
    ctaText: 'Se din pris',
    layout: 'text',
    backgroundColor: '#F6ECEC',
  },
];

/** Their pictures show rooms of the sample homes. */
export function promotionRecords({ homes, today }: World, origin: string): PromotionRecord[] {
  // Taking name and viewsPerDay out here keeps them from the JSON, as content is whatever remains.
  return ADVERTISEMENTS.map(({ name, viewsPerDay, ...content }, rank) => {
    // The text depends on the name alone, so moving an advertisement changes its rank and picture
    // but not this text. The three IDs below are drawn from the same chance, one after the other.
    const chance = new Chance(`promotion ${name}`);
    const imageUrl = `${origin}/images/${homes[rank]?.addressID}/2/600x400.webp`;
    return {
      promotionID: createID(chance),
      serialID: createID(chance),
      promoterID: createID(chance),
      name,
      rank,
      isAdvertisement: true,
      createdAt: today.toISOString(),
      updatedAt: today.toISOString(),
      limits: {
        user: viewsPerDay
          ? [
              {
                interactionType: PromotionInteractionType.View,
                precision: PromotionLimitPrecision.Day,
                amount: viewsPerDay,
              },
            ]
          : null,
      },
      content: JSON.stringify({
        ...content,
        ...(content.layout !== 'text' && { imageUrl }),
        background: true,
        border: false,
        borderColor: '',
      }),
    };
  });
}
