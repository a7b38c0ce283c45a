import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appInfoHeight } from '@/ui/screen/AppInfo';

const MARGIN = 15;

interface Props {
  /** The screen has a version footer below this bar, which stays behind the keyboard. */
  readonly isAboveAppInfo?: boolean;
  readonly children: ReactNode;
}

/** The buttons at the bottom of a screen. They move up with the keyboard. */
export function KeyboardBar({ isAboveAppInfo, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardStickyView
      offset={{ opened: isAboveAppInfo ? appInfoHeight(bottom) : bottom }}
      style={[styles.bar, { paddingBottom: MARGIN + (isAboveAppInfo ? 0 : bottom) }]}
    >
      {children}
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({ bar: { padding: MARGIN, gap: 10 } });
