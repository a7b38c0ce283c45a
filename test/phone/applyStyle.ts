import type { Untyped } from './Engine';

const capital = (word: string) => word[0]!.toUpperCase() + word.slice(1);

const SIZES = /^(flex(Grow|Shrink|Basis)?|aspectRatio|((min|max)(Width|Height))|width|height)$/;
const EDGES = /^(margin|padding|border)(Top|Bottom|Left|Right|Start|End|Horizontal|Vertical)?(Width)?$/;

/** For each style with keyword values: Yoga's setter and the prefix of its constants. */
const ENUMS: Readonly<Record<string, readonly [string, string]>> = {
  alignContent: ['setAlignContent', 'ALIGN'],
  alignItems: ['setAlignItems', 'ALIGN'],
  alignSelf: ['setAlignSelf', 'ALIGN'],
  boxSizing: ['setBoxSizing', 'BOX_SIZING'],
  display: ['setDisplay', 'DISPLAY'],
  flexDirection: ['setFlexDirection', 'FLEX_DIRECTION'],
  flexWrap: ['setFlexWrap', 'WRAP'],
  justifyContent: ['setJustifyContent', 'JUSTIFY'],
  overflow: ['setOverflow', 'OVERFLOW'],
  position: ['setPositionType', 'POSITION_TYPE'],
};

const GAPS: Readonly<Record<string, string>> = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };

/** Sets a view's layout props on its Yoga node. */
export function applyStyle(yoga: Untyped, node: Untyped, props: Untyped) {
  const constant = (...words: string[]) => {
    const name = words.join('_').replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase();
    if (!(name in yoga)) throw new Error(`React Native does not support the style ${words.join(' ')}`);
    return yoga[name];
  };
  for (const [name, value] of Object.entries<Untyped>(props)) {
    if (value === null || value === undefined) continue;
    const [, box, edge = 'all'] = EDGES.exec(name) ?? [];
    if (box) node[`set${capital(box)}`](constant('EDGE', edge), value);
    else if (SIZES.test(name)) node[`set${capital(name)}`](value);
    else if (ENUMS[name]) node[ENUMS[name][0]](constant(ENUMS[name][1], value));
    else if (GAPS[name]) node.setGap(constant('GUTTER', GAPS[name]), value);
    else if (/^(top|bottom|left|right|start|end)$/.test(name)) node.setPosition(constant('EDGE', name), value);
    else if (name === 'inset') node.setPosition(yoga.EDGE_ALL, value);
  }
}
