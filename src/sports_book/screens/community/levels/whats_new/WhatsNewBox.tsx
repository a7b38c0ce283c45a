/*
 * Shows a short notice with two buttons: "Learn" opens the sheet of levels, and "Hide" hands over
 * to the parent. The sheet is rendered inside the box, so it goes away when the parent removes the
 * box.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { LevelLeagueBanner } from '@/model/social/leaderboards';
import { BANNER_HEIGHT, BANNER_MARGINS } from '@/screens/community/levels/geometry';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { PlayerLevelsModal } from './PlayerLevelsModal';

interface Props {
  readonly banner: LevelLeagueBanner;
  /**
   * Has to remove the box, since the box has no visibility state of its own.
   */
  readonly onHide: () => void;
}

/** Introduces the leagues above the first row. */
export function WhatsNewBox({ banner, onHide }: Props) {
  // The handle is empty until the sheet has mounted, hence the optional calls on it.
  const sheet = useRef<ModalHandle>(null);
  return (
    <View style={styles.box}>
      <Icon iconName="info" size={16} />
      <View style={styles.texts}>
        <Text weight="bold" numberOfLines={1} adjustsFontSizeToFit>
          {banner.minimized_banner.title}
        </Text>
        <Text size={10} color="secondaryParagraph" numberOfLines={2}>
          {banner.minimized_banner.text}
        </Text>
      </View>
      <View style={styles.buttons}>
        <Button label="Learn" size="small" type="secondary" onPress={() => sheet.current?.show()} />
        <Button label="Hide" size="small" type="secondary" onPress={onHide} />
      </View>
      <PlayerLevelsModal ref={sheet} banner={banner} onDone={() => sheet.current?.hide()} />
    </View>
  );
}

/**
 * The height and margins come from the geometry module, which adds them up to find where the first
 * row starts. The height is fixed, so the title is held to one line and the text to two.
 */
const styles = StyleSheet.create({
  box: {
    ...BANNER_MARGINS,
    height: BANNER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 15,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: AppTheme.colors.gameCardBackground,
  },
  texts: { flex: 1, gap: 2 },
  buttons: { flexDirection: 'row', gap: 5 },
});
