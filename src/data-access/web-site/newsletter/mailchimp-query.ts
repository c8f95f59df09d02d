import { mailchimpStore } from './mailchimp-store';

export class MailchimpQuery {
  readonly status$ = mailchimpStore.select(({ status }) => status);
  readonly error$ = mailchimpStore.select(({ error }) => error);
  readonly result$ = mailchimpStore.select(({ result }) => result);
}

export const mailchimpQuery = new MailchimpQuery();
