import type { ReactNode } from 'react';
import { type ScrollViewProps, ScrollView, StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';

interface Props extends Pick<ScrollViewProps, 'refreshControl'> {
  /** The height of what lies between this view and the bottom of the screen. */
  readonly bottomOffset?: number;
  readonly children: ReactNode;
}

/** Holds an empty or error panel between the arena tabs and a visitor's plaque. On a small phone it scrolls. */
export function PanelScrollView({ bottomOffset, refreshControl, children }: Props) {
  const paddingBottom = useNonAuthedPlaqueHeight(bottomOffset) + useSpaceForTicketChip();
  return (
    <ScrollView
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: AppTheme.TAB_FILTER_HEIGHT },
  panel: { flex: 0, flexGrow: 1, flexBasis: 'auto', paddingBottom: 15 },
});

/** For the panel inside: it fills the view, but is never shorter than its content. */
export const panelStyle = styles.panel;

/** The props with which a `RegularLoadingContainer` shows its error panel in this view. */
export const scrollingErrorProps = {
  errorLayoutStyle: { container: panelStyle },
  renderErrorLayoutWrapper: ({ children }: Pick<Props, 'children'>) => <PanelScrollView>{children}</PanelScrollView>,
};
