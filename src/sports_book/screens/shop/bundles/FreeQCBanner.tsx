/*
 * Draws a card with a cash icon, a title and a description that opens a web address when pressed.
 * Whether `url` is empty decides the accessibility role, the disabled state and the chevron
 * together, so a card without an address is announced as text and shows no sign of being a link.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  readonly description: string;
  /** When empty, the banner cannot be pressed. */
  readonly url: string;
}

export const FreeQCBanner = ({ title, description, url }: Props) => (
  <TouchableOpacity
    testID="FreeQCBanner"
    accessibilityRole={url ? 'link' : 'text'}
    disabled={!url}
    style={styles.banner}
    onPress={() => void AppUtils.openUrlPreview(url)}
  >
    <View style={styles.row}>
      <ImageIcons.quarn_cash_vertical_Icon width={20} height={20} />
      <Text weight="bold" style={styles.title}>
        {title}
      </Text>
      {!!url && <Icon iconName="chevron-right" size={20} color="secondaryParagraph" />}
    </View>
    <Text size={12} color="secondaryParagraph">
      {description}
    </Text>
  </TouchableOpacity>
);

/**
 * `flex: 1` on the title takes up the free width of the row, which pushes the chevron to the right
 * edge.
 */
const styles = StyleSheet.create({
  banner: {
    gap: 5,
    marginTop: 5,
    marginHorizontal: 10,
    padding: 11,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
