import { logEvent } from '@/foundation/mobile-hooks/analytics-hooks/analytics-events';
import { cut } from '@/foundation/mobile-hooks/analytics-hooks/cut';

/** Tells of articles being opened. */
export function useNewsAnalytics() {
  return operations;
}

const operations = {
  /** The article is named by the end of its link, with or without a slash after it. */
  trackNewsTab(link: string) {
    const parts = link.split('/');
    const article = parts.at(-1) || parts.at(-2);
    if (article) logEvent('view_news', { type: 'nyheder list', variation: cut(article), position: 'list' });
  },
};
