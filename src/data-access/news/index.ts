export { NewsQuery, newsQuery } from './news-query';
export { NewsService, newsService } from './news-service';
export { NewsFilter, newsStore } from './news-store';
