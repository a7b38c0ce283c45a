/*
 * Lists the promotional offers and turns each into an event of its own with a single market. A
 * Boost borrows the listing of a game, combines that game's claims into one outcome and fixes its
 * odds on construction. Afterwards it reads its phase from the game, so the two end together.
 */
import { BetProposalTypes } from '@/common/codes/AppEnumerations';
import type { WireProposal } from '@test/fixtures/feed';

import { offerChannels, OFFERS_CHANNEL, SPECIAL_OFFER_FILTER } from './channels';
import type { Game } from './Game';
import { toWin } from './gameMarkets';
import { Subfeed } from './Market';
import { priceOf } from './odds';
import { type Phase, SportEvent } from './SportEvent';
import { Tab } from './tabs';

export interface BoostPlan {
  readonly channel: { readonly id: number; readonly name: string };
  /** The offer is for the next game of this league. */
  readonly league: number;
  /** A special offer glows and is also listed among the league's games. */
  readonly isSpecial?: boolean;
  /**
   * Copied into the proposal, where these fields replace the defaults that Market sets. The odds
   * and the related game's id are written after them and cannot be overridden here.
   */
  readonly texts: Partial<WireProposal>;
}

const { boosted, newUser, creator, bigGame, bracket, poker } = offerChannels;

/** Every kind of card, and enough plain ones for the game filter to scroll. */
export const boostPlans: readonly BoostPlan[] = [
  { channel: boosted, league: 101, isSpecial: true, texts: { t_302_boosted_note: 'Daily Boost' } },
  {
    channel: boosted,
    league: 301,
    texts: {
      t_302_boosted_note: 'Matchday',
      t_132_market_note: 'Regular time only',
      t_201_sponsor_name: 'Brightside',
      t_202_sponsor_logo_url: '/promotions/sponsor.webp',
    },
  },
  { channel: boosted, league: 201, texts: { t_302_boosted_note: 'Prime Time' } },
  {
    channel: boosted,
    league: 501,
    texts: { t_201_sponsor_name: 'Brightside', t_202_sponsor_logo_url: '/promotions/sponsor.webp' },
  },
  { channel: newUser, league: 401, isSpecial: true, texts: { t_302_boosted_note: 'Welcome Boost' } },
  {
    channel: creator,
    league: 501,
    texts: {
      t_302_boosted_note: 'Creator Pick',
      t_201_sponsor_name: 'NovaLane',
      t_202_sponsor_logo_url: '/promotions/creator.webp',
      t_301_user_profile_fkey: 'qobj__sb_user_profile__1',
    },
  },
  {
    channel: bigGame,
    league: 201,
    texts: { t_201_sponsor_name: 'endzone_eli', t_202_sponsor_logo_url: '/promotions/footballFan.webp' },
  },
  {
    channel: bracket,
    league: 103,
    texts: { t_201_sponsor_name: 'bracket_bo', t_202_sponsor_logo_url: '/promotions/basketballFan.webp' },
  },
  {
    channel: poker,
    league: 704,
    texts: { t_201_sponsor_name: 'river_rae', t_202_sponsor_logo_url: '/promotions/pokerPlayer.webp' },
  },
];

/** A boosted offer. It is removed when its game starts, and is settled with that game. */
export class Boost extends SportEvent {
  constructor(
    id: number,
    readonly plan: BoostPlan,
    readonly game: Game,
    now: number,
  ) {
    const { channel, isSpecial, league, texts } = plan;
    // A plain offer is found under the offers and its own channel. A special one for league 101
    // also gets the special filter and 101.
    const filters = [OFFERS_CHANNEL, channel.id, ...(isSpecial ? [SPECIAL_OFFER_FILTER, league] : [])];
    // Not the game's team names, or a search for a team would also find this offer.
    const sides = { home: { name: channel.name, shortName: '' }, away: { name: 'Offer', shortName: '' } };
    // The order matters: the game's listing comes first, so its start time stays while the names,
    // id, channel and filters are replaced. The extra weight sets the offer apart from its game.
    super({
      ...game.listing,
      ...sides,
      id,
      channel: channel.id,
      filters,
      weight: game.listing.weight + 1,
      isOffer: true,
    });

    const { unit } = game.sport;
    // Teams are in display order, so this is the away team in a league that shows the away team
    // first.
    const [team] = game.teams;
    // Read once, so the offer's name and its claim keep the same line even if the game's total
    // moves later.
    const line = game.total.line();
    const claims = [toWin(game, team).claim, ...(unit ? [game.total.over(line)] : [])];
    // Multiplies the chances as if the claims were independent: 0.6 and 0.5 give 0.3. The boosted
    // odds are then priced at 0.8 * 0.3 = 0.24, and the former odds at 0.3.
    const chance = claims.reduce((all, claim) => all * claim.chance, 1);
    const outcome = {
      type: BetProposalTypes.CONST_7801_BOOSTED_OFFER,
      name: `${team.shortName} to win${unit ? ` and over ${line} total ${unit.toLowerCase()}` : ''}`,
      choice: 'offer',
      claim: { chance, isMet: () => claims.every((claim) => claim.isMet()) },
      extras: {
        ...texts,
        coeff: priceOf(0.8 * chance),
        prev_coeff: priceOf(chance),
        t_303_related_conflict_id: game.listing.id,
      },
    };
    // Returns the same outcome at every pricing. Its own coeff takes precedence over one computed
    // from the chance, so the odds do not follow the game.
    const rows = () => [{ name: '', outcomes: [outcome] }];
    this.offer(
      [{ name: channel.name, subfeed: Subfeed.showcase, tabs: [Tab.popular], columns: [], rows, isSingleOnly: true }],
      now,
    );
  }

  /**
   * Read from the game at each access, so the offer becomes ended as soon as Game.finish has run.
   */
  override get outcome(): Phase {
    return this.game.phase;
  }
}
