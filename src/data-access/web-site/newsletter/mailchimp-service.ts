import { catchError, defer, map, type Observable, of, Subject, switchMap, tap } from 'rxjs';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { setProps } from '@/state/entity-store';
import { mailchimpQuery } from './mailchimp-query';
import { mailchimpStore, NewsletterSignupStatus } from './mailchimp-store';

type NewsletterSignupRequest = { email: string; name: string };
type MailingListAnswer = { result: string; msg?: string };
type NewsletterSignupOutcome = { data: MailingListAnswer } | { error?: string };

/** The web site's own route, which hands the sign-up on to the mailing list. */
const NEWSLETTER_ROUTE = 'api/newsletter';

export class MailchimpService {
  readonly query = mailchimpQuery;

  private readonly signup$ = new Subject<NewsletterSignupRequest>();

  constructor() {
    this.doSignup();
  }

  /** The store tells how the latest sign-up goes. */
  signup(request: NewsletterSignupRequest): void {
    this.signup$.next(request);
  }

  /** Sent anew for each subscriber. */
  signupForNewsletter({ email, name }: NewsletterSignupRequest): Observable<NewsletterSignupOutcome> {
    const form = subscribeForm().replace('/post?', '/post-json?');
    const url = `${form}&${this.toQueryString({ MERGE0: email, MERGE1: name })}`;
    return defer(() => httpClient.post<MailingListAnswer | undefined>(NEWSLETTER_ROUTE, { url })).pipe(
      tap({
        next: (answer) => console.log('response: ', answer),
        error: (error) => console.error('errors: ', error),
      }),
      map(({ data }) => (data?.result === 'success' ? { data } : { error: data?.msg })),
    );
  }

  toQueryString(fields: Record<string, string>): string {
    return Object.entries(fields)
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&');
  }

  private doSignup() {
    this.signup$
      .pipe(
        tap(() => mailchimpStore.update(setProps({ error: null, status: NewsletterSignupStatus.Loading }))),
        switchMap((request) =>
          this.signupForNewsletter(request).pipe(
            catchError((error) => {
              console.log('Failed to signup for newsletter due to:', error);
              return of({ error: String(error?.message ?? '') });
            }),
          ),
        ),
      )
      .subscribe((outcome) => mailchimpStore.update(setProps(toProps(outcome))));
  }
}

/** A failure without a text is a failure too. */
function toProps(outcome: NewsletterSignupOutcome) {
  return 'data' in outcome
    ? { status: NewsletterSignupStatus.Success, error: null, result: outcome.data.msg }
    : { status: NewsletterSignupStatus.Error, error: outcome.error ?? '', result: undefined };
}

function subscribeForm() {
  const { newsletterHost, newsletterAccountId, newsletterAudienceId } = settings;
  return `https://${newsletterHost}/subscribe/post?u=${newsletterAccountId}&id=${newsletterAudienceId}`;
}

export const mailchimpService = new MailchimpService();
