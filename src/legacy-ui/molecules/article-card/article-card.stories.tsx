import { paddedFrame } from '@/catalogue/frames';
import { SAMPLE_PHOTO } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ArticleCard, type ArticleCardProps } from './article-card';

export default {
  title: 'Older/ArticleCard',
  component: ArticleCard,
  decorators: [paddedFrame(16)],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<ArticleCardProps>;

const article = {
  image: SAMPLE_PHOTO ?? '',
  date: '2026-11-24',
  title: 'Så meget koster en villa med have i de ti største byer',
  excerpt:
    'Priserne stiger langsommere end i foråret, og der er flere boliger at vælge imellem. Se din by her.',
};

export const Phone: StoryVariant<ArticleCardProps> = { args: { article } };
export const Tablet: StoryVariant<ArticleCardProps> = { args: { article, isPad: true } };
