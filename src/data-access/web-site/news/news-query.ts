import { newsStore } from './news-store';

export class NewsQuery {
  readonly articles$ = newsStore.select(({ articles }) => articles);
  readonly isLoading$ = newsStore.select(({ isLoading }) => isLoading);
  readonly filter$ = newsStore.select(({ filter }) => filter);

  getCount(): number {
    return newsStore.value.articles.length;
  }
}

export const newsQuery = new NewsQuery();
