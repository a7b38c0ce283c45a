import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  readonly vertical?: number;
  readonly horizontal?: number;
  readonly top?: number;
  readonly bottom?: number;
  readonly left?: number;
  readonly right?: number;
  readonly children?: ReactNode;
}

/** Padding around its children. A prop for a single side overrides `vertical` and `horizontal`. */
export const Spacing = ({ vertical, horizontal, top, bottom, left, right, children }: Props) => (
  <View
    style={{
      paddingTop: top ?? vertical,
      paddingBottom: bottom ?? vertical,
      paddingLeft: left ?? horizontal,
      paddingRight: right ?? horizontal,
    }}
  >
    {children}
  </View>
);
