import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { BadgeBanner } from '@/model/social/badges';
import { Text } from '@/ui/text/Text';

import { BadgeImage } from './BadgeImage';

/** How an arena's badges are earned. The last row stands apart from the group of the others. */
export function BadgeBannerInfo({ banner }: { readonly banner: BadgeBanner }) {
  const grouped = banner.maximized_banners.slice(0, -1);
  const last = banner.maximized_banners.at(-1);
  return (
    <>
      <Text accessibilityRole="header" size={20} weight="bold">
        {banner.maximized_title}
      </Text>
      <Text size={12} style={styles.introduction}>
        {banner.maximized_text}
      </Text>
      {last && (
        <View style={styles.rows}>
          <View style={styles.group}>
            {grouped.map((row, index) => (
              <BadgeItem key={index} row={row} hasDivider={index < grouped.length - 1} />
            ))}
          </View>
          <BadgeItem row={last} />
        </View>
      )}
    </>
  );
}

interface ItemProps {
  readonly row: BadgeBanner['maximized_banners'][number];
  readonly hasDivider?: boolean;
}

const BadgeItem = ({ row, hasDivider }: ItemProps) => (
  <View accessible style={styles.item}>
    <View style={styles.iconBox}>
      <BadgeImage uri={row.icon_url} size="m" />
    </View>
    <View style={styles.texts}>
      <Text weight="bold">{row.title}</Text>
      <Text size={12} color="secondaryParagraph">
        {row.text}
      </Text>
      {hasDivider && <View style={styles.divider} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  introduction: { marginVertical: 10 },
  rows: { gap: 10, marginBottom: 30 },
  group: { gap: 5, paddingVertical: 10, borderRadius: 10, backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
  item: { flexDirection: 'row', gap: 10, marginLeft: 10 },
  iconBox: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  texts: { flex: 1, gap: 5 },
  divider: { height: StyleSheet.hairlineWidth, marginTop: 5, backgroundColor: AppTheme.colors.whiteOpacity(0.2) },
});
