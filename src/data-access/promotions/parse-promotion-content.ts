export const PromotionContentLayout = {
  Text: 'text',
  TextImageAbove: 'text_image_above',
  TextImageLeft: 'text_image_left',
  TextImageRight: 'text_image_right',
} as const;
export type PromotionContentLayout = (typeof PromotionContentLayout)[keyof typeof PromotionContentLayout];

/** What a promotion shows. */
export type PromotionContent = {
  layout: PromotionContentLayout;
  headlineText?: string;
  contentText?: string;
  ctaText?: string;
  imageUrl?: string;
  background?: boolean;
  backgroundColor?: string;
  border?: boolean;
  borderColor?: string;
};

/** Fails on malformed text. */
export function parsePromotionContent(content: string): PromotionContent {
  return JSON.parse(content);
}
