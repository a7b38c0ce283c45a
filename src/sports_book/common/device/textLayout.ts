import type { TextProps } from 'react-native';

/** Extra props for a text with `adjustsFontSizeToFit`. Only the browser needs any. */
export const shrinkToFitProps: TextProps = {};

/** A no-op on phones. The browser's version imitates their text layout. */
export function installTextLayout() {}
