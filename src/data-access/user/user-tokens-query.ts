import { userTokensStore } from './user-tokens-store';

export class UserTokensQuery {
  readonly deleted$ = userTokensStore.select(({ deleted }) => deleted);
}

export const userTokensQuery = new UserTokensQuery();
