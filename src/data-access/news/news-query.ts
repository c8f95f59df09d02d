import type { Observable } from 'rxjs';
import type { NewsArticle } from './news-article';
import { type NewsFilter, type NewsStore, newsStore } from './news-store';

export class NewsQuery {
  readonly articles$: Observable<NewsArticle[]>;
  readonly isLoading$: Observable<boolean>;
  readonly filter$: Observable<NewsFilter>;

  constructor(private readonly store: NewsStore) {
    this.articles$ = store.select(({ articles }) => articles);
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.filter$ = store.select(({ filter }) => filter);
  }

  getCount(): number {
    return this.store.value.articles.length;
  }
}

export const newsQuery = new NewsQuery(newsStore);
