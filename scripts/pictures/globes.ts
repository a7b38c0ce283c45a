// The pictures of the location check.
import { Resvg } from '@resvg/resvg-js';

import { colors, DIAGONAL, Drawing, oval, round, spark } from './Drawing';
import { solidGlyph } from './glyphs';
import { randomFrom } from './scenery';

const { purple, blue, violet, cyan, pink, white } = colors;

/** The western half of the globe: what is not sea. The outline is Phosphor's "globe-hemisphere-west". */
const SEA =
  'M216,128a87.62,87.62,0,0,1-6.4,32.94l-44.7-27.49a15.92,15.92,0,0,0-6.24-2.23l-22.82-3.08a16.11,16.11,0,0,0-16,7.86h-8.72l-3.8-7.86a15.91,15.91,0,0,0-11-8.67l-8-1.73L96.14,104h16.71a16.06,16.06,0,0,0,7.73-2l12.25-6.76a16.62,16.62,0,0,0,3-2.14l26.91-24.34A15.93,15.93,0,0,0,166,49.1l-.36-.65A88.11,88.11,0,0,1,216,128ZM40,128a87.53,87.53,0,0,1,8.54-37.8l11.34,30.27a16,16,0,0,0,11.62,10l21.43,4.61L96.74,143a16.09,16.09,0,0,0,14.4,9h1.48l-7.23,16.23a16,16,0,0,0,2.86,17.37l.14.14L128,205.94l-1.94,10A88.11,88.11,0,0,1,40,128Z';
const mask = new Resvg(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="40 40 176 176" width="704" height="704"><path d="${SEA}"/></svg>`,
).render().pixels;
const isLand = (x: number, y: number) => {
  const [column, row] = [x, y].map((value) => Math.min(703, Math.max(0, Math.round((value + 1) * 352))));
  return mask[((row ?? 0) * 704 + (column ?? 0)) * 4 + 3] === 0;
};

interface GlobeLook {
  readonly body: string;
  readonly rim: string;
  readonly land: string;
  readonly sea: string;
  readonly dots: number;
}
function globe(drawing: Drawing, x: number, y: number, radius: number, look: GlobeLook) {
  drawing.fill(oval(x, y, radius), drawing.radial(look.body, 0.42, 0.3, 0.75));
  const land: string[] = [];
  const sea: string[] = [];
  for (let index = 0; index < look.dots; index++) {
    const height = 1 - (2 * (index + 0.5)) / look.dots;
    const turn = index * Math.PI * (3 - Math.sqrt(5));
    const across = Math.sqrt(1 - height * height);
    const [dx, dy, near] = [across * Math.cos(turn), -height, across * Math.sin(turn)];
    if (near < 0.06) continue;
    const size = radius * Math.sqrt(1 / look.dots) * (isLand(dx, dy) ? 1.25 : 0.62) * (0.35 + 0.65 * near);
    (isLand(dx, dy) ? land : sea).push(oval(x + dx * radius, y + dy * radius, size));
  }
  drawing
    .fill(sea.join(''), look.sea, 'fill-opacity="0.28"')
    .fill(land.join(''), look.land)
    .fill(oval(x, y, radius), drawing.radial('#fff/0, #fff/0 82%, #fff/0.16 96%, #fff/0.3'))
    .stroke(oval(x, y, radius), look.rim, 1.6);
}

/** Rings around a place on the ground. */
function ripple(drawing: Drawing, x: number, y: number, radius: number, color: string) {
  for (const share of [1, 0.66, 0.34])
    drawing.stroke(
      oval(x, y, radius * share, radius * share * 0.36),
      color,
      1.4,
      `stroke-opacity="${round(1.15 - share)}"`,
    );
  drawing.fill(oval(x, y, radius * 0.5, radius * 0.18), drawing.radial(`#fff/0.9, ${color}/0`));
}

/** Seen from above the ground: the places where the app is open are lit. */
export function globeActive() {
  const drawing = new Drawing(390, 364);
  const look = { body: '#6A7BFF, #3B35F0 40%, #17135E', rim: '#D8FCFF', land: '#B4F8FF', sea: '#A9B0FF' };
  drawing.spot(195, 182, 300, 181, '#4A6BFF', 1);
  globe(drawing, 195, 300, 262, { ...look, dots: 9000 });
  const road = (from: string, to: string) => {
    drawing
      .stroke(`M${from}Q${to}`, cyan, 5, 'stroke-opacity="0.16"')
      .stroke(`M${from}Q${to}`, '#D8FCFF', 1.5, 'stroke-opacity="0.85"');
  };
  road('70 132', '118 44 195 104');
  road('195 104', '272 40 318 126');
  for (const [x, y] of [
    [70, 132],
    [318, 126],
  ] as const) {
    ripple(drawing, x, y, 18, cyan);
    drawing.fill(oval(x, y, 3), white);
  }
  ripple(drawing, 195, 106, 46, '#FFB3F4');
  drawing.spot(195, 62, 80, 62, pink, 0.8);
  solidGlyph(drawing, 'pin', 195, 62, 82, {
    face: '#FFFFFF, #FF7AE8 32%, #FF1FC0',
    side: ['#7A0F5E', '#C4149A'],
    depth: 6,
    turn: 0,
  });
  spark(drawing, 252, 30, 9);
  return spark(drawing, 140, 34, 6, cyan);
}

/** The same globe without its light, closed by a lock. */
export function globeUnavailable() {
  const drawing = new Drawing(390, 844);
  const look = { body: '#4A4B7E, #2B2B5C 50%, #191944', rim: '#8B90BE', land: '#A3A8D2', sea: '#6C70A4' };
  drawing.spot(195, 412, 232, 232, '#4B4F94', 1.4);
  globe(drawing, 195, 412, 158, { ...look, dots: 2600 });
  drawing
    .spot(195, 416, 104, 104, '#0B0B2E', 1)
    .fill(oval(195, 414, 52), '#7A0A1E')
    .fill(oval(195, 410, 52), drawing.linear('#FF7A8C, #FF233E 50%, #C40A2A', DIAGONAL))
    .stroke(oval(195, 410, 50.5), white, 1.4, 'stroke-opacity="0.35"');
  return solidGlyph(drawing, 'lock', 195, 407, 50, {
    face: '#FFFFFF, #FFFFFF 60%, #FFD0D8',
    side: ['#8E0A22', '#8E0A22'],
    depth: 3,
    turn: 0,
  });
}

export function locationBackground() {
  const drawing = new Drawing(390, 844);
  drawing
    .fill('M0 0H390V844H0Z', drawing.linear(`#1D1A66, ${purple} 55%, #10103A`))
    .spot(330, 60, 300, 260, violet, 0.55)
    .spot(20, 190, 260, 260, blue, 0.5);
  const random = randomFrom(41);
  for (let point = 0; point < 90; point++) {
    const [x, y, size] = [random() * 390, random() * 560, 0.5 + random() ** 3 * 1.4];
    drawing.fill(
      oval(x, y, size),
      [white, '#B7B4FF', cyan][Math.floor(random() * 3)] ?? white,
      `opacity="${round(0.2 + 0.6 * random())}"`,
    );
  }
  return drawing;
}
