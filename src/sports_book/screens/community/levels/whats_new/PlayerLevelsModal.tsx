/*
 * Shows the banner's full title and text in a sheet, followed by a line with an icon for each
 * level. The parent controls it: it opens the sheet through the ref, and the OK button just calls
 * onDone, which must then hide the sheet.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { LevelLeagueBanner } from '@/model/social/leaderboards';
import { PlayerLevelImage } from '@/screens/social/shared/players/PlayerLevelImage';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

const FAINT = AppTheme.colors.whiteOpacity(0.1);

interface Props {
  /**
   * Passed on to ModalBase, so the parent's handle acts on the modal itself.
   */
  readonly ref: Ref<ModalHandle>;
  /**
   * Supplies the texts and the levels, which appear in the order of maximized_banners. Titles
   * serve as keys, so they have to differ from one another.
   */
  readonly banner: LevelLeagueBanner;
  readonly onDone: () => void;
}

/** The sheet that lists the levels. */
export const PlayerLevelsModal = ({ ref, banner, onDone }: Props) => (
  <ModalBase
    ref={ref}
    containerStyle={styles.sheet}
    FooterComponent={<Button label="OK" containerStyle={styles.button} onPress={onDone} />}
  >
    <Text accessibilityRole="header" size={20} weight="bold">
      {banner.maximized_title}
    </Text>
    <Text size={12} style={styles.text}>
      {banner.maximized_text}
    </Text>
    {banner.maximized_banners.map(({ title, icon_url }, index, levels) => (
      <View key={title} style={[styles.level, index < levels.length - 1 && styles.rule]}>
        <View style={styles.icon}>
          <PlayerLevelImage size="s" uri={icon_url} />
        </View>
        <Text size={16} weight="bold" style={styles.title}>
          {title}
        </Text>
      </View>
    ))}
  </ModalBase>
);

/**
 * The rule goes under each level but the last: with three levels, those at index 0 and 1 have one.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 15 },
  text: { lineHeight: 18, marginVertical: 10 },
  level: { height: 55, flexDirection: 'row', alignItems: 'center', gap: 10 },
  rule: { borderBottomWidth: 1, borderBottomColor: FAINT },
  icon: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: FAINT,
  },
  title: { flex: 1 },
  button: { marginTop: 20 },
});
