/*
 * Signs users up, confirms them, lets them in and changes their passwords, working on the
 * `Account` objects that `Accounts` holds. Signing in or refreshing gives an account with a
 * session, from which `createTokens` makes the tokens; `findSession` later leads a token back to
 * both. Accounts are changed in place and never saved here, so the caller has to call `save` on
 * `Accounts`. Refusals are thrown as `IdentityError`, whose name tells the client what happened.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { nothingSaved } from '../account/saved-things';
import type { Account, Accounts, Session } from './accounts';
import { IdentityError } from './identity-error';
import type { Mailbox } from './mailbox';
import { hashPassword, isPassword } from './passwords';
import { readToken, signToken, type TokenUse } from './tokens';

const SECOND_MS = 1000;
const HOUR_S = 60 * 60;
/**
 * Token claims count in seconds, but the stored `expiresAt` values are in milliseconds like
 * `Date.now()`, so each crossing needs `SECOND_MS`.
 */
const SESSION_LENGTH_S = 30 * 24 * HOUR_S;
const RESET_LINK_LENGTH_MS = HOUR_S * SECOND_MS;
const SHORTEST_PASSWORD = 8;

/** The address that the links in mails begin with, such as "http://localhost:8787/identity". */
type Address = string;

/** What the hosted identity service does for the portal's users. */
export class IdentityService {
  constructor(
    private readonly accounts: Accounts,
    private readonly mailbox: Mailbox,
  ) {}

  async signUp(email: string, password: string, address: Address) {
    // Asks only for text without spaces around an @, with a dot in the later part.
    if (!/^\S+@\S+\.\S+$/.test(email)) {
      throw new IdentityError('InvalidParameterException', 'Username should be an email.');
    }
    const account = await this.createAccount(email, password);
    this.sendConfirmationLink(account, address);
    return account;
  }

  /** The account is there at once, and still has to be confirmed. */
  async createAccount(email: string, password: string) {
    checkPassword(password);
    const passwordHash = await hashPassword(password);
    // Looked up after the hash is made: nothing is awaited between this check and the adding, so
    // two sign-ups at the same time can't both get through. Without a provider, only accounts with
    // a password are found, so one from Google with the same email is no obstacle.
    if (this.accounts.findByEmail(email)) {
      throw new IdentityError('UsernameExistsException', 'User already exists');
    }
    return this.addAccount({ email, passwordHash, isConfirmed: false });
  }

  private addAccount(fields: Pick<Account, 'email' | 'provider' | 'passwordHash' | 'isConfirmed'>) {
    const account: Account = {
      userID: randomUUID(),
      mustResetPassword: false,
      sessions: [],
      mailHash: newCode(),
      saved: nothingSaved(),
      ...fields,
    };
    this.accounts.add(account);
    return account;
  }

  /** Says the same for unknown users, so that nobody can find out who has an account. */
  resendConfirmationLink(email: string, address: Address) {
    const account = this.accounts.findByEmail(email);
    if (account?.isConfirmed) {
      throw new IdentityError('InvalidParameterException', 'User is already confirmed.');
    }
    if (account) this.sendConfirmationLink(account, address);
  }

  private sendConfirmationLink(account: Account, address: Address) {
    // The links of earlier mails still work.
    account.confirmationCode ??= newCode();
    const link = linkTo(`${address}/confirm`, account, account.confirmationCode);
    this.mailbox.send({ to: account.email, subject: 'Bekræft din profil', link });
  }

  /** A link may be opened twice. */
  confirm(email: string, code: string) {
    const account = this.accounts.findByEmail(email);
    // The code is kept after use, which is why the link works a second time. An account that was
    // never sent one is refused.
    if (!account?.confirmationCode || account.confirmationCode !== code) throw wrongCode();
    account.isConfirmed = true;
  }

  async signIn(email: string, password: string) {
    const account = this.accounts.findByEmail(email);
    // An unknown email and a wrong password give the same error. The state of the account is told
    // only after the password has proved right.
    if (!account || !(await isPassword(password, account.passwordHash))) {
      throw new IdentityError('NotAuthorizedException', 'Incorrect username or password.');
    }
    if (!account.isConfirmed) {
      throw new IdentityError('UserNotConfirmedException', 'User is not confirmed.');
    }
    if (account.mustResetPassword) {
      throw new IdentityError('PasswordResetRequiredException', 'Password reset required for the user');
    }
    return startSession(account);
  }

  /** The provider has found out who it is. */
  signInFrom(provider: string, email: string) {
    // The first visit creates the account, already confirmed, so no mail is sent. `signIn` never
    // finds it, since it looks for accounts without a provider.
    const account =
      this.accounts.findByEmail(email, provider) ??
      this.addAccount({ email, provider, passwordHash: '', isConfirmed: true });
    return startSession(account);
  }

  /**
   * Returns the running session with its end unchanged, so refreshing doesn't stretch the 30 days.
   */
  refresh(refreshToken: string) {
    const signedIn = this.findSession(refreshToken, 'refresh');
    if (!signedIn) throw new IdentityError('NotAuthorizedException', 'Invalid Refresh Token');
    return signedIn;
  }

  endSession(refreshToken: string) {
    const signedIn = this.findSession(refreshToken, 'refresh');
    // A token that no longer works has nothing to end, so signing out twice is no error.
    if (!signedIn) return;
    const { account, session } = signedIn;
    account.sessions = account.sessions.filter(({ id }) => id !== session.id);
  }

  /** The user whom the token lets in. */
  findUser(accessToken: string): Account | undefined {
    return this.findSession(accessToken, 'access')?.account;
  }

  /**
   * A valid token alone isn't enough: its account must still exist and its session must still be
   * listed and running. That is how a sign-out or a deletion stops access tokens before their hour
   * is over.
   */
  private findSession(token: string, use: TokenUse) {
    const payload = readToken(token, use, this.accounts.secret);
    const account = payload && this.accounts.find(payload.sub);
    const session = account?.sessions.find(({ id }) => id === payload?.origin_jti);
    return account && session && isRunning(session) ? { account, session } : undefined;
  }

  createTokens({ userID, email }: Account, session: Session, clientID: string) {
    const now = Math.floor(Date.now() / SECOND_MS);
    const shared = { sub: userID, origin_jti: session.id, iat: now, exp: now + HOUR_S };
    // The claims are spread last, so the refresh token's `exp` replaces the hour with the end of
    // the session. A fresh `jti` makes tokens differ even within the same second.
    const sign = (token_use: TokenUse, claims: Record<string, unknown>) =>
      signToken({ ...shared, token_use, jti: randomUUID(), ...claims }, this.accounts.secret);
    return {
      AccessToken: sign('access', {
        username: userID,
        client_id: clientID,
        scope: 'aws.cognito.signin.user.admin',
      }),
      IdToken: sign('id', { 'cognito:username': userID, aud: clientID, email, email_verified: true }),
      RefreshToken: sign('refresh', { exp: Math.floor(session.expiresAt / SECOND_MS) }),
      ExpiresIn: HOUR_S,
      TokenType: 'Bearer',
    };
  }

  sendResetLink(email: string, address: Address) {
    const account = this.accounts.findByEmail(email);
    if (!account) return;
    if (!account.isConfirmed) {
      throw new IdentityError(
        'InvalidParameterException',
        'Cannot reset password for the user as there is no registered/verified email or phone_number',
      );
    }
    // Replaces an earlier reset code, so only the link in the latest mail works.
    account.reset = { code: newCode(), expiresAt: Date.now() + RESET_LINK_LENGTH_MS };
    const link = linkTo(`${address}/new-password`, account, account.reset.code);
    this.mailbox.send({ to: account.email, subject: 'Lav en ny adgangskode', link });
  }

  /**
   * Checks without using the code up, so the page can be opened before the password is sent. The
   * code is compared before the time, so only the right code can be reported as expired.
   */
  checkResetCode(email: string, code: string) {
    const account = this.accounts.findByEmail(email);
    if (!account?.reset || account.reset.code !== code) throw wrongCode();
    if (account.reset.expiresAt < Date.now()) {
      throw new IdentityError('ExpiredCodeException', 'Invalid code provided, please request a code again.');
    }
    return account;
  }

  async resetPassword(email: string, code: string, password: string) {
    // Refuses a bad code before the password is judged or any hashing is done.
    this.checkResetCode(email, code);
    checkPassword(password);
    const passwordHash = await hashPassword(password);
    // Once more: the code may have been used while the hash was made.
    const account = this.checkResetCode(email, code);
    account.passwordHash = passwordHash;
    account.mustResetPassword = false;
    // Makes the code work only once.
    account.reset = undefined;
  }

  async changePassword(account: Account, oldPassword: string, newPassword: string) {
    if (!(await isPassword(oldPassword, account.passwordHash))) {
      throw new IdentityError('NotAuthorizedException', 'Incorrect username or password.');
    }
    checkPassword(newPassword);
    account.passwordHash = await hashPassword(newPassword);
  }

  deleteAccount(account: Account) {
    // The sessions go with the account, so its tokens find nobody from now on.
    this.accounts.remove(account);
  }
}

function startSession(account: Account) {
  const session = { id: randomUUID(), expiresAt: Date.now() + SESSION_LENGTH_S * SECOND_MS };
  // Sessions that have run out are dropped at each sign-in, so the list doesn't keep growing.
  account.sessions = [...account.sessions.filter(isRunning), session];
  return { account, session };
}

function checkPassword(password: string) {
  if (password.length >= SHORTEST_PASSWORD) return;
  throw new IdentityError(
    'InvalidPasswordException',
    'Password did not conform with policy: Password not long enough',
  );
}

/**
 * A session is over at the very millisecond of `expiresAt`.
 */
function isRunning({ expiresAt }: Session) {
  return expiresAt > Date.now();
}

/**
 * Returned and not thrown, so that `throw` stands at the caller and TypeScript knows the account
 * is there afterwards.
 */
function wrongCode() {
  return new IdentityError('CodeMismatchException', 'Invalid verification code provided, please try again.');
}

/** Long enough that nobody can guess it. */
function newCode() {
  // 16 random bytes make 32 hex digits.
  return randomBytes(16).toString('hex');
}

function linkTo(page: string, { email }: Account, code: string) {
  return `${page}?${new URLSearchParams({ email, code })}`;
}
