import { colors, Drawing, oval } from '../Drawing';
import { facelessHead, jersey } from '../portrait';
import { body, legs } from './body';
import type { Figure } from './Figure';
import { hexagon } from './honours';

const faceless: Figure = { skin: 'lilac', hair: 'silver', top: 'cap', eyes: 'visor', kit: 'blue', pose: 'down' };

function bodyAndHead(drawing: Drawing) {
  body(drawing, faceless);
  drawing.group('translate(-81 -4)', () => facelessHead(drawing));
}

const wholeFigure = (drawing: Drawing) => drawing.group('scale(0.75) translate(184 10)', () => bodyAndHead(drawing));

/** The default figure from head to foot. */
export const standingPlaceholder = (drawing: Drawing, place: string) =>
  drawing.group(place, () => {
    legs(drawing, faceless);
    bodyAndHead(drawing);
  });

/** Only the outline of what is drawn, in one faint colour that shows on dark and on light. */
function silhouette(width: number, height: number, draw: (drawing: Drawing) => void) {
  const drawing = new Drawing(width, height).add('<mask id="outline" mask-type="alpha">');
  draw(drawing);
  return drawing.add('</mask>').fill(`M0 0H${width}V${height}H0Z`, colors.lilac, 'opacity="0.35" mask="url(#outline)"');
}

/** Placeholders for a player's pictures, shown when there are none or while they load. */
export const playerPlaceholders = {
  defaultFullBody: () => wholeFigure(new Drawing(272, 339)),
  skeletonFullBody: () => silhouette(272, 339, wholeFigure),
  skeletonPortrait: () =>
    silhouette(162, 162, (drawing) => {
      jersey(drawing);
      facelessHead(drawing);
    }),
  badgeSkeleton: () => silhouette(100, 100, (drawing) => drawing.fill(oval(50, 46, 32), colors.white)),
  playerLevelSkeleton: () => silhouette(180, 180, (drawing) => drawing.fill(hexagon(56), colors.white)),
};
