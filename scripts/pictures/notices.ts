import { colors, DIAGONAL, Drawing, hexagon, spark } from './Drawing';
import { rays } from './scenery';

/** The XP mark as a thick medal. */
function xpMedal(drawing: Drawing, x: number, y: number, scale: number, turn: number) {
  drawing.group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, () => {
    for (let depth = 12; depth > 0; depth--)
      drawing.stroke(hexagon(depth * 0.35, depth, 76), depth > 5 ? '#22066E' : '#3A10B0', 14);
    drawing
      .stroke(hexagon(0, 0, 76), drawing.linear('#FFFFFF, #D9B8FF 35%, #FF5AF0 70%, #8C3BFF', DIAGONAL), 14)
      .fill(hexagon(0, 0, 70), drawing.linear('#A87BFF, #6A2BF0 50%, #3E0CC4', DIAGONAL))
      .fill('M-60.6 -35L0 -70L60.6 -35V-22Q-10 -24 -60.6 22Z', colors.white, 'fill-opacity="0.14"')
      .stroke(hexagon(0, 0, 61), '#E2D4FF', 1.5, 'stroke-opacity="0.5"')
      .letters('XP', 1.5, 34, 92, '#2B0A8C')
      .letters('XP', 0, 30, 92, drawing.linear('#FFFFFF 45%, #E2D4FF'));
  });
}

/** Its margin is part of the picture, which is shown as wide as the screen. */
function pointsBig() {
  const drawing = new Drawing(390, 300).spot(195, 150, 170, 145, colors.pink, 0.55);
  xpMedal(drawing, 88, 196, 0.46, -16);
  xpMedal(drawing, 304, 186, 0.54, 14);
  xpMedal(drawing, 195, 144, 1.2, -5);
  spark(drawing, 300, 62, 14);
  spark(drawing, 84, 92, 9, colors.goldLight);
  return spark(drawing, 250, 262, 7, colors.cyan);
}

/** Stretched over the screen. It is dark at the top and the bottom, where green texts stand. */
function cashPromoBackground() {
  const drawing = new Drawing(260, 562);
  drawing.fill('M0 0H260V562H0Z', drawing.linear('#0B0B2E, #0A2A3A 28%, #0B4A34 46%, #0A2A3A 64%, #0B0B2E 82%'));
  rays(drawing, 130, 261, 250, { color: '#8CFFA6', strength: 0.5 });
  return drawing.spot(130, 261, 150, 150, colors.green, 0.45);
}

const greenRightArrow = () => new Drawing(15, 15).stroke('M1.5 7.5H13M8.3 2.6L13.2 7.5L8.3 12.4', colors.green, 2.4);

export const noticePictures = { pointsBig, 'cash-promo-background': cashPromoBackground, greenRightArrow };
