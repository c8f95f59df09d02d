import type { Observable } from 'rxjs';
import { type UserTokensStore, userTokensStore } from './user-tokens-store';

export class UserTokensQuery {
  readonly deleted$: Observable<boolean | undefined>;

  constructor(store: UserTokensStore) {
    this.deleted$ = store.select(({ deleted }) => deleted);
  }
}

export const userTokensQuery = new UserTokensQuery(userTokensStore);
