import { colors, Drawing, oval } from './Drawing';
import { flatGlyph } from './glyphs';

const { gold, white } = colors;

const palettes = {
  berry: ['#C23A8C, #5E0F4A', white],
  coral: ['#FF7A5C, #C81E4A', white],
  forest: ['#3FC48A, #0B5C4A', white],
  navy: ['#4A4BD8, #151544', gold],
  roast: ['#8A5A3A, #3D2112', '#FFEFD6'],
  rose: ['#FFB3D9, #E0479A', white],
  sky: ['#5CC8FF, #1457D6', white],
  slate: ['#7C8CA8, #27324A', white],
  sun: ['#FFD65A, #F08A1E', '#5A1A04'],
  teal: ['#35D0C8, #07606E', white],
  violet: ['#A66BFF, #43129E', white],
} as const;

/** It fills a square, as the vendor's logos do. The app cuts it to a circle. */
const brand = (glyph: string, palette: keyof typeof palettes) => () => {
  const [paper, ink] = palettes[palette];
  const drawing = new Drawing(100, 100);
  return drawing
    .fill('M0 0H100V100H0Z', drawing.linear(paper, [0.15, 0, 0.85, 1]))
    .stroke(oval(50, 50, 43), ink, 1.8, 'stroke-opacity="0.5"')
    .group('translate(24 24)', () => flatGlyph(drawing, glyph, 52, ink));
};

/** The logos of the local server's gift-card brands, by brand id. */
export const brandLogos = {
  'harrow-hem': brand('t-shirt', 'navy'),
  loomfield: brand('hoodie', 'teal'),
  'velvet-wren': brand('dress', 'berry'),
  shadewick: brand('sunglasses', 'sun'),
  'axlewood-auto-parts': brand('wrench', 'slate'),
  fuelhollow: brand('gas-pump', 'coral'),
  'gleamlane-car-wash': brand('car-profile', 'sky'),
  petalwick: brand('flower-lotus', 'rose'),
  'dewmere-skin-care': brand('drop', 'sky'),
  'snip-sable': brand('scissors', 'slate'),
  'bramble-bean': brand('coffee', 'roast'),
  'pepper-lane-pizza': brand('pizza', 'sun'),
  'griddlehorn-burgers': brand('hamburger', 'coral'),
  'noodle-finch': brand('bowl-food', 'berry'),
  'drizzlecone-creamery': brand('ice-cream', 'rose'),
  'the-old-lantern-steakhouse-oyster-cellar': brand('fork-knife', 'navy'),
  'reelhaven-cinemas': brand('film-slate', 'navy'),
  tunefern: brand('music-notes', 'forest'),
  'pixel-burrow': brand('gamepad', 'violet'),
  estubline: brand('ticket', 'coral'),
  'greenbarrow-market': brand('carrot', 'forest'),
  'pantry-owl': brand('basket', 'roast'),
  zestgrove: brand('orange-slice', 'sun'),
  'nook-nettle': brand('armchair', 'teal'),
  wickerglow: brand('lamp', 'violet'),
  'plumbline-hardware': brand('hammer', 'coral'),
  tumblewee: brand('baby', 'sky'),
  'puzzle-otter-toys': brand('puzzle-piece', 'violet'),
  balloonberry: brand('balloon', 'rose'),
  'cragfield-outdoor': brand('mountains', 'forest'),
  'spokewell-cycles': brand('bicycle', 'sky'),
  embercamp: brand('tent', 'roast'),
  wagglesby: brand('bone', 'sun'),
  'fin-pebble': brand('fish-simple', 'teal'),
  solstep: brand('sneaker', 'coral'),
  'mudlark-boots': brand('boot', 'roast'),
  heelwright: brand('high-heel', 'berry'),
  'larkwing-air': brand('airplane-tilt', 'sky'),
  'coastrail-lines': brand('train', 'slate'),
  'quillmoor-books': brand('book-open', 'teal'),
};
