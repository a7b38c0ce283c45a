import type { ReactNode } from 'react';
import { type Insets, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { FeedFocusUtils } from '@/screens/sports/shared/FeedFocusUtils';

interface Props {
  readonly eventConflictFkey: string;
  readonly channelId: number;
  readonly style: StyleProp<ViewStyle>;
  readonly hitSlop?: Insets;
  readonly accessibilityLabel?: string;
  /** False around an odds cell, which a screen reader could not reach otherwise. */
  readonly accessible?: boolean;
  readonly testID?: string;
  readonly children: ReactNode;
}

/** A part of a card that opens its event. */
export const EventLink = ({ eventConflictFkey, channelId, style, ...rest }: Props) => (
  <Pressable
    {...rest}
    role="link"
    onPress={() => FeedFocusUtils.handleMoreMarketsPress(eventConflictFkey, channelId)}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
