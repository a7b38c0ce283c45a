import { randomUUID } from 'node:crypto';

import type { Account } from './Account';
import type { World } from '../World';

/** Keyed by the path of the page that the mail links to. */
const subjects = { verify_email: 'Verify your e-mail address', reset_password: 'Reset your password' };

type Purpose = keyof typeof subjects;

interface Mail {
  readonly to: string;
  readonly subject: string;
  readonly link: string;
}

interface SupportMail {
  readonly from: string;
  readonly subject: string;
  readonly body: string;
}

/** The e-mails. No real one is sent: they are logged, and the control page and tests read them here. */
export class Mailbox {
  /** Oldest first. */
  readonly mails: Mail[] = [];
  /** What players have written to support, oldest first. */
  readonly supportMails: SupportMail[] = [];
  private readonly links = new Map<
    string,
    { readonly account: Account; readonly to: string; readonly purpose: Purpose }
  >();

  constructor(private readonly world: World) {}

  send(account: Account, purpose: Purpose) {
    const key = randomUUID();
    const mail = { to: account.email, subject: subjects[purpose], link: `${this.world.origin}/u/${purpose}/${key}` };
    this.links.set(key, { account, to: mail.to, purpose });
    this.mails.push(mail);
    this.world.log(`Mail to ${mail.to}: ${mail.subject} at ${mail.link}`);
  }

  sendToSupport(mail: SupportMail) {
    this.supportMails.push(mail);
    this.world.log(`Mail from ${mail.from} to support: ${mail.subject}`);
  }

  /** A link is valid until it is closed, or until the account changes its address. */
  ownerOf(purpose: Purpose, key = ''): Account | undefined {
    const link = this.links.get(key);
    return link?.purpose === purpose && link.to === link.account.email ? link.account : undefined;
  }

  close(key = '') {
    this.links.delete(key);
  }
}
