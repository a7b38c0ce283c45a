import { QuarnIconsUtils } from './QuarnIconsUtils';

test.each([
  ['lock', '\ue800'],
  ['gamepad', '\ue814'],
  ['constructor', '?'],
  ['', ''],
])('the glyph of "%s"', (name, glyph) => {
  expect(QuarnIconsUtils.getIconGlyph(name)).toBe(glyph);
});
