import { IdentityVerificationStatus } from '@/common/codes/AppEnumerations';

import type { Account } from './Account';

/** The phone numbers to sign in with. Any other number is treated as a new user too. */
export const phones = {
  stranger: '212 555 0100',
  player: '212 555 0123',
  verified: '212 555 0124',
  needsProfile: '212 555 0103',
  needsPhone: '212 555 0105',
  needsTerms: '212 555 0106',
} as const;

interface Person {
  readonly phone: string;
  readonly description: string;
  readonly account?: Partial<Account>;
}

const member = (username: string): Partial<Account> => ({
  username,
  email: `${username}@example.com`,
  password: 'Example-123',
  isCompleted: true,
  isPhoneVerified: true,
  hasAcceptedTerms: true,
});

export const people: readonly Person[] = [
  { phone: phones.stranger, description: 'a stranger' },
  {
    phone: phones.player,
    description: 'a player with coins',
    account: { ...member('jordan_picks'), coins: 104_350, playableCash: 0, xp: 1240 },
  },
  {
    phone: phones.verified,
    description: 'a verified player with cash',
    account: {
      ...member('casey_cash'),
      firstName: 'Casey',
      lastName: 'Morgan',
      identity: IdentityVerificationStatus.CONST_7001_LEVEL_1,
      coins: 250_000,
      playableCash: 12_500,
      redeemableCash: 8640,
      xp: 6800,
    },
  },
  {
    phone: phones.needsProfile,
    description: 'must choose a username',
    account: { isPhoneVerified: true, hasAcceptedTerms: true },
  },
  {
    phone: phones.needsPhone,
    description: 'must verify a phone number',
    account: { ...member('pat_nophone'), isPhoneVerified: false },
  },
  {
    phone: phones.needsTerms,
    description: 'must accept the terms',
    account: { ...member('terry_terms'), hasAcceptedTerms: false, needsSecondFactor: true },
  },
];
