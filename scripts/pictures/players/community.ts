/*
 * Maps picture names to functions that each build a Drawing. A list of figures is expanded into
 * three sets, full, half and standing, which share the same body and head code and differ in size
 * and placing; only the standing ones add legs. Around them come balls, levels, badges, tab icons
 * and decorations, made mostly from glyphs with a glow or a frame.
 */
import { coin } from '../coins';
import { colors, Drawing, oval, spark } from '../Drawing';
import { flatGlyph, solidGlyph } from '../glyphs';
import { body, legs } from './body';
import type { Figure } from './Figure';
import { head } from './head';
import { badge, level } from './honours';

/**
 * The position in this list is a player's identity: the first entry becomes full1, half1 and
 * standing1, and largeHalfBody counts from 1 in the same way. Add new figures at the end, since
 * inserting or reordering gives later numbers a different look.
 */
const figures: readonly Figure[] = [
  { skin: 'light', hair: 'red', top: 'long', eyes: 'open', kit: 'violet', pose: 'down' },
  { skin: 'dark', hair: 'black', top: 'cap', eyes: 'visor', kit: 'blue', pose: 'ball', number: 23 },
  { skin: 'brown', hair: 'black', top: 'afro', eyes: 'open', kit: 'cyan', pose: 'down', number: 11 },
  { skin: 'light', hair: 'brown', top: 'beanie', eyes: 'open', kit: 'red', pose: 'crossed', hasBeard: true },
  { skin: 'tan', hair: 'black', top: 'bun', eyes: 'open', kit: 'green', pose: 'down', number: 4 },
  { skin: 'brown', hair: 'black', top: 'reversedCap', eyes: 'shades', kit: 'white', pose: 'down', hasBeard: true },
  { skin: 'light', hair: 'blond', top: 'band', eyes: 'visor', kit: 'red', pose: 'down', number: 15 },
  { skin: 'dark', hair: 'black', top: 'band', eyes: 'open', kit: 'gold', pose: 'crossed' },
  { skin: 'tan', hair: 'brown', top: 'short', eyes: 'shades', kit: 'gold', pose: 'down', number: 8 },
  { skin: 'tan', hair: 'black', top: 'long', eyes: 'open', kit: 'white', pose: 'ball', number: 2 },
  { skin: 'light', hair: 'silver', top: 'short', eyes: 'open', kit: 'blue', pose: 'crossed', hasBeard: true },
  { skin: 'dark', hair: 'brown', top: 'bun', eyes: 'shades', kit: 'violet', pose: 'down', number: 9 },
  { skin: 'light', hair: 'red', top: 'cap', eyes: 'open', kit: 'green', pose: 'down', number: 31 },
  { skin: 'brown', hair: 'silver', top: 'long', eyes: 'visor', kit: 'blue', pose: 'crossed' },
  { skin: 'dark', hair: 'black', top: 'beanie', eyes: 'open', kit: 'cyan', pose: 'ball', number: 6 },
  { skin: 'light', hair: 'blond', top: 'long', eyes: 'shades', kit: 'cyan', pose: 'down', number: 17 },
  { skin: 'tan', hair: 'brown', top: 'reversedCap', eyes: 'open', kit: 'violet', pose: 'down', number: 44 },
  { skin: 'brown', hair: 'red', top: 'afro', eyes: 'shades', kit: 'gold', pose: 'crossed' },
  { skin: 'light', hair: 'black', top: 'short', eyes: 'open', kit: 'white', pose: 'down', number: 12 },
  { skin: 'brown', hair: 'brown', top: 'bun', eyes: 'open', kit: 'red', pose: 'ball', number: 5 },
];

function player(figure: Figure, drawing: Drawing, place: string) {
  // The head follows the body because the chin, at 109, has to cover the neck, which starts at 88.
  // The place is a transform for the whole group, so both parts keep the figure's own coordinates.
  return drawing.group(place, () => {
    body(drawing, figure);
    head(drawing, figure);
  });
}

/** To the knees. The margins at the sides set how large the profile header shows the figure. */
const fullBody = (figure: Figure) => player(figure, new Drawing(272, 339), 'scale(0.75) translate(184 10)');
/** From head to foot, for the avatar carousel. */
function standing(figure: Figure) {
  const drawing = new Drawing(224, 480);
  // The legs and the rest are separate groups and meet at the hips only if both use this
  // transform. The move applies before the scale: the middle lands at 140 * 0.8 = 112, half the
  // width, and the soles at (592 + 6) * 0.8 = 478.4 of 480.
  const place = 'scale(0.8) translate(140 6)';
  return player(
    figure,
    drawing.group(place, () => legs(drawing, figure)),
    place,
  );
}

/** Cut at the chest, for round frames. */
const halfBody = (figure: Figure) => player(figure, new Drawing(80, 80), 'translate(40 6) scale(0.493)');

/** A player's half body in the size of the boosted cards. */
export const largeHalfBody = (number: number) => () =>
  player(figures[number - 1]!, new Drawing(160, 160), 'translate(76 30) scale(0.76)');

/**
 * Strokes are centred on their ovals, so the outer ring covers radii 12.5 to 17 and the inner one
 * 3.6 to 8.2, with a gap between them.
 */
const hitRate = () =>
  new Drawing(40, 40).stroke(oval(20, 20, 14.75), '#94A3B8', 4.5).stroke(oval(20, 20, 5.9), '#94A3B8', 4.6);

function scoreFlame() {
  const drawing = new Drawing(40, 40);
  return drawing
    .fill(
      'M20 2C24 10 34 14 34 25A14 13 0 0 1 6 25C6 19 9 15 12 12C13 16 15 17 16 17C15 11 17 6 20 2Z',
      drawing.linear('#FFD65A, #FF7A2E, #E01E4A'),
    )
    .fill('M20 20C22 24 27 25 27 30A7 6.5 0 0 1 13 30C13 26 18 25 20 20Z', '#FFF0B4');
}

/**
 * The drawing's middle is 55. The default x of 66 puts the ball 11 to the right, and the
 * football's 44 puts it 11 to the left. The second side colour also tints the glow.
 */
function ball(glyph: string, face: string, side: readonly [string, string], x = 66) {
  const drawing = new Drawing(110, 110).spot(x, 56, 48, 50, side[1], 0.4);
  return solidGlyph(drawing, glyph, x, 56, 78, { face, side, depth: 5, turn: -14 });
}

const icon = (glyph: string) => flatGlyph(new Drawing(24, 24), glyph, 24, colors.white);

/** A glowing tab filter shows the second picture on its selected tab and the third on the others. */
const arenaIcons = (name: string, glyph: string) => ({
  // The name becomes the key and the stem of two more: arenaGlobal also gives arenaGlobalActive
  // and arenaGlobalInactive. Names must differ from the other keys, as a later entry in the map
  // replaces an earlier one.
  [name]: () => icon(glyph),
  [`${name}Active`]: () => pillIcon(new Drawing(24, 24).spot(12, 12, 12, 12, colors.cyan, 1), glyph, colors.white),
  [`${name}Inactive`]: () => pillIcon(new Drawing(24, 24), glyph, '#94A3B8'),
});

/**
 * The glyph is 17 wide and moved by 3.5, which centres it in 24 and leaves a margin for the glow.
 */
const pillIcon = (drawing: Drawing, glyph: string, color: string) =>
  drawing.group('translate(3.5 3.5)', () => flatGlyph(drawing, glyph, 17, color));

function sparkles() {
  const drawing = new Drawing(390, 200);
  for (let index = 1; index <= 14; index++) {
    // Multiples with remainders scatter the sparks without chance, so the picture is the same each
    // time. Index 3 gives x = 15 + 417 % 360 = 72, y = 12 + 213 % 170 = 55 and size 7.5. The
    // remainders keep x within 15 to 374 and y within 12 to 181, inside the drawing.
    spark(drawing, 15 + ((index * 139) % 360), 12 + ((index * 71) % 170), 3 + (index % 4) * 1.5);
  }
  return drawing;
}

function seasonBanner() {
  const drawing = new Drawing(375, 145);
  // The lilac spot lies around the place of the glyph, which is drawn last to stand in front of
  // it.
  drawing.fill('M0 0H375V145H0Z', drawing.linear('#2A1FA8, #5A12C8')).spot(187, 72, 150, 90, colors.lilac, 0.6);
  spark(drawing, 110, 42, 9);
  spark(drawing, 268, 100, 7);
  return solidGlyph(drawing, 'chart-bar', 187, 70, 100);
}

/** The pictures of the local server's community, by file name. */
export const communityPictures: Readonly<Record<string, () => Drawing>> = {
  ...Object.fromEntries(figures.map((figure, index) => [`full${index + 1}`, () => fullBody(figure)])),
  ...Object.fromEntries(figures.map((figure, index) => [`half${index + 1}`, () => halfBody(figure)])),
  ...Object.fromEntries(figures.map((figure, index) => [`standing${index + 1}`, () => standing(figure)])),
  level1: () => level('bronze', 'gold', false),
  level2: () => level('silver', 'cyan'),
  level3: () => level('gold', 'violet'),
  level4: () => level('violet', 'cyan'),
  badgeCrown: () => badge('boosted-verified', 'gold'),
  badgeBolt: () => badge('boosted-odds', 'violet'),
  badgeFlag: () => badge('flag', 'cyan'),
  badgeStar: () => badge('star-filled', 'silver'),
  basketball: () => ball('basketball', '#FFE0B8, #FF9A45 45%, #E0561A', ['#6A1F04', '#A63A0C']),
  football: () => ball('nflball', '#FFD9C2, #C97A4A 45%, #8A3F1C', ['#3D1605', '#6A2A0E'], 44),
  ...arenaIcons('arenaGlobal', 'sport-balls'),
  ...arenaIcons('arenaFollowing', 'invite-friend'),
  ...arenaIcons('arenaFriends', 'boosted-user'),
  ...arenaIcons('arenaHighStakes', 'rocket'),
  link: () => icon('play'),
  coin,
  hitRate,
  scoreFlame,
  seasonBanner,
  sparkles,
};
