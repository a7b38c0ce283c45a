/*
 * Draws the scene around an avatar as two pictures, a floor of glowing rings and a backdrop of
 * rays, coloured spots and sparks. The backdrop is laid out at 390 by 560 and then set into a
 * drawing of half that size.
 */
import { colors, Drawing, oval, spark } from '../Drawing';
import { inset, rays } from '../scenery';

function floor() {
  // The rings share a centre and are all about 3.5 times as wide as high, so they look like
  // circles on one flat floor.
  return new Drawing(390, 170)
    .spot(195, 84, 195, 84, colors.violet, 0.75)
    .stroke(oval(195, 84, 176, 50), colors.cyan, 2.4, 'stroke-opacity="0.85"')
    .stroke(oval(195, 84, 142, 40), '#B58BFF', 1.4, 'stroke-opacity="0.6"')
    .stroke(oval(195, 84, 108, 30), colors.white, 1, 'stroke-opacity="0.4"')
    .spot(195, 84, 176, 50, '#8C7BFF', 0.55)
    .spot(195, 84, 96, 24, colors.white, 0.35);
}

function light() {
  const drawing = new Drawing(390, 560);
  rays(drawing, 195, 250, 310, { color: '#8C7BFF', strength: 0.2, count: 20 })
    .spot(195, 250, 190, 240, colors.violet, 0.6)
    .spot(60, 130, 120, 130, colors.blue, 0.4)
    .spot(340, 150, 110, 130, '#FF00FF', 0.22);
  spark(drawing, 58, 96, 7);
  spark(drawing, 336, 72, 9);
  spark(drawing, 320, 380, 5, colors.cyan);
  return spark(drawing, 62, 400, 5, colors.gold);
}

export const avatarStagePictures = {
  'avatar/floor': floor,
  // Soft light needs only half the pixels.
  'avatar/light': () => inset(new Drawing(195, 280), light(), 0, 0, 0.5),
};
