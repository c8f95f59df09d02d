import type { TabOption } from '@/ui/ui-atoms/tab-option';
import type { UserSearchesTab } from './user-searches-store';

export const USER_SEARCHES_TABS: readonly TabOption<UserSearchesTab>[] = [
  { key: 'latest_searches', label: 'Seneste søgninger' },
  { key: 'saved_searches', label: 'Gemte søgninger' },
];
