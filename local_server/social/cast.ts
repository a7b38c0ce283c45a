/** The simulated players. The first few are influencers, and earlier names have more followers. */
export const usernames = `
  NovaLane AceWilder juno.j RexHalloway mika.stone Teo_Banks lux.amari sol_ferro dane.orrin ivy.calder
  pax.lowell ZaraQuill finn_overtime MarloweV kojo.picks BriarFox eli_underdog RenataG otto.parlay Imani_Rae
  wren.hollis CruzControl dev_anand TallyHo grit_and_gus Noor.K baseline_ben OdessaRay yuki.tan LongShotLou
  hattie.b BuzzerBea marco_vale SageWinslow big_arlo Priya.M chalk_chaser Colt.Avery lena_north DeeFence
  tomas.rey AmaraBlue sixth_man_sam QuinnTally jo_corner Bex.Harlow nico_sprint RosaDelMar old_man_moss KeiraVolt
  hank.tully Pilar_22 zeke.rivers MoLayup ada_line CassOvertime ravi.k GreerGoal milo_flint UmaUpset`
  .trim()
  .split(/\s+/);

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
