// PLACEHOLDERS: these are legal texts. The operator must approve them and fill in the brackets before a release.

const SPONSOR = '[Company name]';
const SPONSOR_ADDRESS = '[Postal address]';

export const SWEEPSTAKES_NOTICE =
  'NO PURCHASE OR PAYMENT IS NECESSARY TO ENTER OR WIN. A PURCHASE OR PAYMENT OF ANY KIND WILL NOT INCREASE YOUR CHANCES OF WINNING. VOID WHERE PROHIBITED.';

/** Both links open the terms of use. */
export const SWEEPSTAKES_RULES = [
  SWEEPSTAKES_NOTICE,
  `The sole sponsor and promoter of the sweepstakes is ${SPONSOR}, ${SPONSOR_ADDRESS}. ${SPONSOR} administers all sweepstakes games.`,
  'APPLE AND GOOGLE ARE NOT SPONSORS OF, RESPONSIBLE FOR CONDUCTING, OR INVOLVED WITH THE SWEEPSTAKES IN ANY WAY.',
  'Under these rules, Quarn gives away sweepstakes entries called "Quarn Cash". They can be used to play sweepstakes games for a chance to accumulate eligible Quarn Cash, which can be redeemed for cash and prizes under these rules.',
  'TO TAKE PART YOU MUST REGISTER AND KEEP AN ACCOUNT AND ACCEPT THE <link>TERMS OF USE</link>, WHICH INCORPORATE THESE RULES. THESE RULES GOVERN THE SWEEPSTAKES AND ARE PART OF THE <link>TERMS OF USE</link>.',
].join('\n\n');
