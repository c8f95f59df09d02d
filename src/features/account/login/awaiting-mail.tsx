import { MailNotice } from './mail-notice';

export function AwaitingMail() {
  return <MailNotice title="Der sendes en mail til dig" text="Du sendes videre til Kalvora" />;
}
