import { colors, Drawing, oval, roundedBox } from '../Drawing';
import { solidGlyph } from '../glyphs';
import { rays, stage } from '../scenery';

/** The light is centred behind the player's head. */
function profileBackground() {
  const drawing = new Drawing(390, 300);
  drawing.fill('M0 0H390V300H0Z', drawing.linear(`#2A1FA8, #3A12B0, ${colors.purple}`));
  return rays(drawing, 140, 120, 420, { color: '#8C7BFF', strength: 0.4, count: 20 })
    .spot(140, 130, 210, 180, '#7E4BFF', 0.75)
    .spot(330, 90, 150, 120, '#1F6BFF', 0.5)
    .spot(10, 10, 150, 90, '#B7B4FF', 0.35)
    .spot(380, 10, 150, 90, '#B7B4FF', 0.3)
    .fill('M0 230H390V300H0Z', drawing.linear(`${colors.purple}/0, ${colors.purple}`));
}

function convexLock() {
  const drawing = new Drawing(35, 35);
  drawing
    .fill(roundedBox(1, 3, 33, 32, 10), '#0D0D30')
    .fill(roundedBox(1, 1, 33, 32, 10), drawing.linear('#5A5FB0, #2A2D72'))
    .fill(oval(17.5, 9, 13, 6.5), drawing.linear('#fff/0.22, #fff/0'));
  return solidGlyph(drawing, 'lock', 17.5, 16.5, 20, { depth: 1, turn: 0 });
}

export const profilePictures = {
  profileBackground,
  convexLock,
  'wonBadge/stand': () => stage(new Drawing(117, 40), 58.5, 18, 45, colors.lilac),
  'wonBadge/circleShadow': () => new Drawing(80, 40).spot(40, 18, 36, 8, '#05051C', 0.7),
};
