import type { Observable } from 'rxjs';
import { type MailchimpProps, type MailchimpStore, mailchimpStore } from './mailchimp-store';

export class MailchimpQuery {
  readonly status$: Observable<MailchimpProps['status']>;
  readonly error$: Observable<MailchimpProps['error']>;
  readonly result$: Observable<MailchimpProps['result']>;

  constructor(store: MailchimpStore) {
    this.status$ = store.select(({ status }) => status);
    this.error$ = store.select(({ error }) => error);
    this.result$ = store.select(({ result }) => result);
  }
}

export const mailchimpQuery = new MailchimpQuery(mailchimpStore);
