export { MailchimpQuery, mailchimpQuery } from './mailchimp-query';
export { MailchimpService, mailchimpService } from './mailchimp-service';
export { mailchimpStore, NewsletterSignupStatus } from './mailchimp-store';
