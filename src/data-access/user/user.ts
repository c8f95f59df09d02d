export const UserStatus = {
  /** Not settled yet: at start, after a reset, and while the identity service can't tell. */
  Pending: 'pending',
  LoggedIn: 'logged-in',
  Anonymous: 'anonymous',
} as const;
export type UserStatus = (typeof UserStatus)[keyof typeof UserStatus];

/** How the user signed in. */
export const UserProvider = {
  Email: 'email',
  Facebook: 'facebook',
  Apple: 'apple',
  Google: 'google',
} as const;
export type UserProvider = (typeof UserProvider)[keyof typeof UserProvider];

/** The signed-in user as the identity service knows them. The backend's record is `UserProfile`. */
export type User = {
  id: string;
  username: string;
  email?: string;
  /** Empty when the user gave none. */
  name: string;
  favoritesCount: number;
  provider: UserProvider;
  /** Stands for the user in analytics. Only the app's own user creator adds it. */
  hashedId?: string;
};

export type UserCreator = (user: User) => User;
