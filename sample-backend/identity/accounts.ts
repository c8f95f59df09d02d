import { randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SavedThings } from '../account/saved-things';

export type Account = {
  userID: string;
  email: string;
  /** Who lets the user in, where it isn't the password: "Google". */
  provider?: string;
  passwordHash: string;
  isConfirmed: boolean;
  /** Signing in waits until the user has set a new password. */
  mustResetPassword: boolean;
  confirmationCode?: string;
  reset?: { code: string; expiresAt: number };
  sessions: Session[];
  /** Opens the links that stop the portal's mails without signing in. */
  mailHash: string;
  saved: SavedThings;
};

/** One sign-in on one device. It ends with a sign-out, or when it has not been used for long. */
export type Session = { id: string; expiresAt: number };

type Contents = {
  /** Signs the tokens, so that they outlive a restart together with the accounts. */
  secret: string;
  accounts: Account[];
};

/** All accounts, in memory and, where there is a folder for them, on disk. */
export class Accounts {
  private readonly file: string | undefined;
  private readonly contents: Contents;
  private written: string | undefined;

  constructor(folder?: string) {
    if (folder) mkdirSync(folder, { recursive: true });
    this.file = folder && join(folder, 'accounts.json');
    this.contents = readContents(this.file) ?? { secret: randomBytes(32).toString('hex'), accounts: [] };
  }

  get secret() {
    return this.contents.secret;
  }

  get all(): readonly Account[] {
    return this.contents.accounts;
  }

  find(userID: string) {
    return this.all.find((account) => account.userID === userID);
  }

  /** People who come from another provider have an account apart from the one with their password. */
  findByEmail(email: string, provider?: string) {
    return this.all.find(
      (account) => account.provider === provider && account.email.toLowerCase() === email.toLowerCase(),
    );
  }

  add(account: Account) {
    this.contents.accounts.push(account);
  }

  remove({ userID }: Account) {
    this.contents.accounts = this.all.filter((account) => account.userID !== userID);
  }

  /** Accounts are changed in place; the server calls this before each answer. */
  save() {
    if (!this.file) return;
    const text = JSON.stringify(this.contents, null, 2);
    if (text === this.written) return;
    // A file that is only half written never has the real name.
    writeFileSync(`${this.file}.new`, text, { mode: 0o600 });
    renameSync(`${this.file}.new`, this.file);
    this.written = text;
  }
}

function readContents(file: string | undefined): Contents | undefined {
  try {
    return file ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
    throw error;
  }
}
