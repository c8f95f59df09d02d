export type Mail = { to: string; subject: string; link: string };

/** Mails never leave the machine: the console prints them, and the latest can be asked for. */
export class Mailbox {
  readonly mails: Mail[] = [];

  send(mail: Mail) {
    this.mails.push(mail);
    console.log(`\nMail til ${mail.to}: ${mail.subject}\n${mail.link}\n`);
  }
}
