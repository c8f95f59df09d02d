import { map, type Observable, Subject, switchMap, tap, throwError } from 'rxjs';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { contentEndpoint } from '@/data-access/web-site/content-endpoint';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { setProp, setProps } from '@/state/entity-store';
import { type NewsArticle, type PublishedArticle, toArticle } from './news-article';
import { newsQuery } from './news-query';
import { NewsFilter, newsStore } from './news-store';

/** Choosing another filter loads nothing by itself; the next load follows it. */
export class NewsService {
  readonly query = newsQuery;

  readonly toArticle = toArticle;

  private readonly filter$ = new Subject<NewsFilter>();

  constructor() {
    this.doLoad();
  }

  load(): void {
    this.filter$.next(newsStore.value.filter);
  }

  setFilter(filter: NewsFilter): void {
    newsStore.update(setProp('filter', filter));
  }

  setIncreaseListLenght(increaseListLenght: boolean): void {
    newsStore.update(setProp('increaseListLenght', increaseListLenght));
  }

  fetchByFilter(filter: NewsFilter, increaseListLenght = false): Observable<NewsArticle[]> {
    if (filter === NewsFilter.Latest) return this.fetchLatest(increaseListLenght);
    if (filter === NewsFilter.Popular) return this.fetchPopular();
    return throwError(() => new Error(`Unknown news filter "${filter}"!`));
  }

  fetchLatest(increaseListLenght = false): Observable<NewsArticle[]> {
    return this.fetchArticles(increaseListLenght ? '/wp_news_latest_20.json' : '/wp_news_latest.json');
  }

  fetchPopular(): Observable<NewsArticle[]> {
    return this.fetchArticles('/wp_news_popular.json');
  }

  getEndpoint(path: string): string {
    return contentEndpoint(settings.contentBaseUrl, path);
  }

  private fetchArticles(path: string): Observable<NewsArticle[]> {
    return sentRequestBody(httpClient.get<PublishedArticle[] | undefined>(this.getEndpoint(path))).pipe(
      map((articles) => (articles ?? []).map(toArticle)),
    );
  }

  private doLoad() {
    this.filter$
      .pipe(
        tap(() => newsStore.update(setProp('isLoading', true))),
        switchMap((filter) =>
          this.fetchByFilter(filter, newsStore.value.increaseListLenght).pipe(
            logFailure('error', `Failed to fetch news for filter "${filter}" due to:`, []),
          ),
        ),
      )
      .subscribe((articles) => newsStore.update(setProps({ articles, isLoading: false })));
  }
}

export const newsService = new NewsService();
