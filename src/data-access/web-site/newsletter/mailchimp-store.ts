import { createStore } from '@/state/entity-store';

/** The numbers give back their names. */
export enum NewsletterSignupStatus {
  Idle = 0,
  Loading = 1,
  Success = 2,
  Error = 3,
}

type MailchimpProps = {
  status: NewsletterSignupStatus;
  error: string | null;
  /** What the mailing list tells the new reader. */
  result?: string | null;
};

export const mailchimpStore = createStore<MailchimpProps>({
  name: 'mailchimp',
  initialState: { status: NewsletterSignupStatus.Idle, error: null, result: null },
});
