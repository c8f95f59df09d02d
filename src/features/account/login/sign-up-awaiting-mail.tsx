import { settings } from '@/settings';
import { MailNotice } from './mail-notice';

const TEXT =
  'Vi har sendt en mail til dig. I mailen er der et link, du skal bruge til at bekræfte din profil. ' +
  'Når du har gjort det, kan du logge ind på Kalvoras app og på';

export function SignUpAwaitingMail() {
  return <MailNotice title="Tak fordi du oprettede en profil" text={`${TEXT} ${settings.webDomain}`} />;
}
