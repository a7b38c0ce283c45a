/** The simulated players. The first few are influencers, and earlier names have more followers. */
export const usernames = `
  NovaLane AceWilder juno_j RexHalloway mika_stone Teo_Banks lux_amari sol_ferro dane_orrin ivy_calder
  pax_lowell ZaraQuill finn_overtime MarloweV kojo_picks BriarFox eli_underdog RenataG otto_parlay Imani_Rae
  wren_hollis CruzControl dev_anand TallyHo grit_and_gus Noor_K baseline_ben OdessaRay yuki_tan LongShotLou
  hattie_b BuzzerBea marco_vale SageWinslow big_arlo Priya_M chalk_chaser Colt_Avery lena_north DeeFence
  tomas_rey AmaraBlue sixth_man_sam QuinnTally jo_corner Bex_Harlow nico_sprint RosaDelMar old_man_moss KeiraVolt
  hank_tully Pilar_22 zeke_rivers MoLayup ada_line CassOvertime ravi_k GreerGoal milo_flint UmaUpset`
  .trim()
  .split(/\s+/);

/** Members who make no picks. They fill several pages of a search for "pick", and of one account's follow lists. */
export const fanNames = `
  ace arrow atlas bandit banker blaze captain comet cosmo dash doctor dynamo echo falcon fiend flash fox genie ghost
  guru hawk hunter jester judge karma king lynx maestro magnet master ninja nomad oracle otter pilot queen ranger
  rebel rookie sage scout shark tiger viking wizard`
  .trim()
  .split(/\s+/)
  .map((word) => `pick_${word}`);

export const INFLUENCERS = 4;
/** How many avatar figures have pictures. */
export const FIGURES = 20;

export const bios = [
  'I post every pick, the bad ones too.',
  'Hoops first, everything else second.',
  'Underdogs only. It is a lifestyle.',
  '',
  'Three legs, never four.',
  'Here for the chat, staying for the coins.',
  'Overs. Life is too short for unders.',
  '',
  'I watch the games so you do not have to.',
];

export const levelNames = ['Rookie', 'Playmaker', 'All-Star', 'Legend'];

export const gradients = [
  { name: 'Sunset', colors: ['#FFB36B', '#FF3D77'] },
  { name: 'Gold', colors: ['#FFD65A', '#F28A1E'] },
  { name: 'Orchid', colors: ['#FF9BE0', '#8C2BFF'] },
  { name: 'Forest', colors: ['#7DF29A', '#0E8F7A'] },
  { name: 'Violet', colors: ['#C9B8FF', '#5A2BE0'] },
  { name: 'Ember', colors: ['#FF8A5C', '#C8205A'] },
  { name: 'Lagoon', colors: ['#64EFFD', '#1F6BFF'] },
] as const;

/** The first ones are the most used. */
export const emojis = ['🔥', '👏', '💰', '😂', '😮', '👀', '🎯', '🙏', '💪', '🍀', '😭', '🧊'];

/** Placeholders: "{team}" is either side, "{ahead}" and "{behind}" depend on the score, "{player}" is a player. */
export const chatLines = {
  before: [
    'Who is everyone on tonight?',
    'I like {team} here, no hesitation.',
    '{team} at this price feels like a gift',
    'Over. Always the over.',
    'This is the last leg of my parlay, please be kind',
    'Cannot decide. Somebody talk me into {team}',
    '{team} have looked sharp all week',
    '{player} is due a big one',
    'Snacks ready 🍿',
    'The line keeps moving, glad I got in early',
  ],
  level: [
    'Nothing between them so far',
    'Next score decides it, calling it now',
    'Come on {team}!',
    'My nerves cannot take a tie',
    'Somebody do something 😅',
  ],
  underWay: [
    '{ahead} are flying 🔥',
    'Wake up, {behind}!',
    'Plenty of time for {behind}, relax everybody',
    'Told you all about {ahead}',
    'Live odds on {behind} are tempting now',
    '{player} is everywhere today',
    'What a play!',
    'That call was terrible',
    'My under is sweating',
    'Need one more from {player}',
    'Hold on, {ahead}. Just hold on.',
    'Best game of the day, easily',
  ],
};

/** What a player adds when editing a line. */
export const chatAfterthoughts = ['(I think)', '(famous last words)', '🤞'];
