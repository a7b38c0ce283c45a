/*
 * Draws a bar with an icon and a short text whose link opens the help center in a preview.
 */
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import { IconGlow } from '@/ui/icons/IconGlow';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

/**
 * The text holds one link, so the handlers array holds this one function.
 */
const openHelpCenter = () => AppUtils.openUrlPreview(Constants.remoteUrls.helpCenter);

export const HelpFooter = () => (
  <View style={styles.bar}>
    <IconGlow iconName="help-pages" size={30} glowColor="white" isGlowVisible />
    <View style={styles.texts}>
      <Text weight="bold">Help Pages</Text>
      <LinkifiedText
        text="Visit our <link>Help Center</link> to find answers to your questions."
        handlers={[openHelpCenter]}
        size={12}
        color="secondaryParagraph"
        linkColor="gold"
      />
    </View>
  </View>
);

/**
 * The texts take the width that the icon leaves, so a long sentence wraps inside the bar and does
 * not run past its edge.
 */
const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderColor: AppTheme.colors.whiteOpacity(0.1),
  },
  texts: { flex: 1, gap: 2 },
});
