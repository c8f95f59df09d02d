import type { UserSearch } from '@/domain/search/user-search';

type SearchMessages = { email: boolean; pushNotification: boolean };

/** The search as it is to be saved. Nothing else of its old metadata is kept. */
export function nameSavedSearch(search: UserSearch, name: string, subscribe: SearchMessages): UserSearch {
  return { ...search, metadata: { name, subscribe } };
}

/** What analytics is told of the choice, as in "notifications:on|email:off|push:on". */
export function describeMessages({ email, pushNotification }: SearchMessages): string {
  const toWord = (isOn: boolean) => (isOn ? 'on' : 'off');
  return [
    `notifications:${toWord(email || pushNotification)}`,
    `email:${toWord(email)}`,
    `push:${toWord(pushNotification)}`,
  ].join('|');
}
