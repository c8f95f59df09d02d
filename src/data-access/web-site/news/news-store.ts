import { createStore } from '@/state/entity-store';
import type { NewsArticle } from './news-article';

export const NewsFilter = { Latest: 'latest', Popular: 'popular' } as const;
export type NewsFilter = (typeof NewsFilter)[keyof typeof NewsFilter];

type NewsProps = {
  articles: NewsArticle[];
  isLoading: boolean;
  /** Twenty of the latest in place of a few. */
  increaseListLenght: boolean;
  filter: NewsFilter;
};

export const newsStore = createStore<NewsProps>({
  name: 'news',
  initialState: { articles: [], isLoading: false, increaseListLenght: false, filter: NewsFilter.Latest },
});
