export { SaveSearch } from '@/features/saved/dialogs/save-search';
export { SaveSearchQuery, saveSearchQuery } from './save-search-query';
export { SaveSearchService, saveSearchService } from './save-search-service';
export { type SaveSearchState, saveSearchInitialState, saveSearchStore } from './save-search-store';
