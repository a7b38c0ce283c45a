import { facingCoin } from './coins';
import { colors, DIAGONAL, Drawing, spark } from './Drawing';
import { gold, green, pink, sky } from './emptyStates';
import { solidGlyph } from './glyphs';

/** Marks a shared pick. */
function ticketCoins() {
  const drawing = new Drawing(40, 40);
  const paper = drawing.linear('#B58BFF, #6A2BFF, #2B0A8C', DIAGONAL);
  drawing.group('rotate(-10 20 20)', () =>
    drawing
      .fill('M4 9H36V16A4 4 0 0 0 36 24V31H4V24A4 4 0 0 0 4 16Z', paper)
      .stroke('M14 13V28', colors.white, 1.6, 'stroke-dasharray="2.5 3"'),
  );
  facingCoin(drawing, 27, 27, 10.5);
  return drawing;
}

/** Heads the chat guidelines: a shield between speech bubbles. */
function chatRulesBg() {
  const drawing = new Drawing(300, 120).spot(150, 60, 150, 60, colors.violet, 0.6);
  solidGlyph(drawing, 'chat-circle-dots', 72, 62, 60, { ...pink, depth: 6, turn: -14 });
  solidGlyph(drawing, 'boosted-user', 230, 60, 58, { ...sky, depth: 6, turn: 10 });
  solidGlyph(drawing, 'shield', 149, 55, 100, { ...green, turn: 0 });
  solidGlyph(drawing, 'star-filled', 200, 20, 20, { ...gold, depth: 2, turn: 14 });
  spark(drawing, 98, 18, 7);
  spark(drawing, 32, 84, 4);
  spark(drawing, 268, 92, 5);
  return drawing;
}

export const chatPictures = { chatRulesBg, ticketCoins };
