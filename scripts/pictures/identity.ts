import { colors, DIAGONAL, Drawing, oval, RIGHT, roundedBox, spark } from './Drawing';
import { gold, green, sky } from './emptyStates';
import { flatGlyph, solidGlyph } from './glyphs';

const { blue, cyan, lilac, pink, violet, white } = colors;

/** All layers have the same size, so the app stacks them without any offsets. */
const layer = (draw: (drawing: Drawing) => unknown) => () => {
  const drawing = new Drawing(300, 260);
  draw(drawing);
  return drawing;
};

/** A rounded plate with some thickness, like a solid glyph. */
function plate(drawing: Drawing, x: number, y: number, width: number, height: number) {
  for (let depth = 9; depth > 0; depth--)
    drawing.fill(roundedBox(x + depth * 0.35, y + depth, width, height, 18), depth > 3 ? '#2A1A9E' : '#4A2BE0');
  return drawing.fill(roundedBox(x, y, width, height, 18), drawing.linear(`#fff, #C9CBFF 45%, ${lilac}`, DIAGONAL));
}

const portrait = (drawing: Drawing, x: number, y: number, size: number, paint: string) =>
  drawing.group(`translate(${x - size / 2} ${y - size / 2})`, () => flatGlyph(drawing, 'user-solid', size, paint));

function phone(drawing: Drawing) {
  plate(drawing, 91, 16, 116, 216)
    .fill(roundedBox(97, 22, 104, 204, 13), drawing.linear(`#1B1B72, ${blue} 55%, ${violet}`))
    .fill(roundedBox(133, 28, 32, 8, 4), colors.purple)
    .spot(149, 112, 50, 50, cyan, 0.4)
    .stroke('M110 88V78a6 6 0 0 1 6-6h10M172 72h10a6 6 0 0 1 6 6v10', cyan, 3)
    .stroke('M110 138v10a6 6 0 0 0 6 6h10M172 154h10a6 6 0 0 0 6-6v-10', cyan, 3)
    .fill(roundedBox(116, 174, 66, 7, 3.5), white, 'opacity="0.85"')
    .fill(roundedBox(127, 189, 44, 7, 3.5), white, 'opacity="0.4"');
  portrait(drawing, 149, 113, 58, drawing.linear('#fff, #C9CBFF'));
}

const idCard = (drawing: Drawing) =>
  drawing.group('rotate(-6 150 125)', () => {
    plate(drawing, 44, 58, 208, 132).fill(roundedBox(60, 80, 72, 88, 10), drawing.linear(`${blue}, ${violet}`));
    portrait(drawing, 96, 124, 52, white);
    for (const [line, width] of [88, 62, 76, 48].entries())
      drawing.fill(roundedBox(146, 86 + line * 22, width, 9, 4.5), line ? '#6F70E8' : '#2A1A9E');
  });

const magnifier = (drawing: Drawing) =>
  drawing
    .stroke('M196 168l38 38', colors.goldDeep, 17)
    .stroke('M195 164l38 38', drawing.linear(gold.face ?? white), 15)
    .fill(oval(164, 132, 42), drawing.radial(`#fff/0.55, ${cyan}/0.25 60%, ${cyan}/0.6`, 0.35, 0.3, 0.75))
    .stroke(oval(165, 136, 43), colors.goldDark, 10)
    .stroke(oval(164, 132, 43), drawing.linear(gold.face ?? white, DIAGONAL), 10)
    .stroke('M136 124a29 29 0 0 1 20-20', white, 4);

function sparks(drawing: Drawing) {
  spark(drawing, 256, 40, 11);
  spark(drawing, 30, 92, 8, cyan);
  spark(drawing, 62, 30, 5);
  spark(drawing, 54, 218, 6, colors.gold);
  drawing.fill(oval(276, 128, 3), pink);
}

/** The layers of the identity pages' animations. */
export const identityLayers = {
  glow: layer((drawing) => drawing.spot(150, 130, 150, 130, violet, 0.8).spot(150, 140, 110, 90, blue, 0.6)),
  sparks: layer(sparks),
  phone: layer(phone),
  scanLine: layer((drawing) =>
    drawing
      .spot(149, 113, 58, 13, cyan, 0.7)
      .fill(roundedBox(99, 111.5, 100, 3, 1.5), drawing.linear(`${cyan}/0, #fff, ${cyan}/0`, RIGHT)),
  ),
  seal: layer((drawing) => {
    drawing.fill(oval(214, 186, 22), colors.purple);
    solidGlyph(drawing, 'verified', 214, 185, 72, { ...green, depth: 6 });
  }),
  idCard: layer(idCard),
  magnifier: layer(magnifier),
  envelope: layer((drawing) => solidGlyph(drawing, 'envelope', 142, 116, 214, { depth: 13 })),
  shield: layer((drawing) => {
    drawing.fill(oval(214, 174, 30), colors.purple);
    solidGlyph(drawing, 'shield', 214, 176, 102, { ...sky, depth: 8, turn: 8 });
  }),
};
