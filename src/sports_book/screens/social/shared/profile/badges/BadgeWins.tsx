import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Badge } from '@/model/social/badges';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

import { BadgeImage } from './BadgeImage';

const SNAP_INTERVAL = 210;

interface Props {
  /** One record for each time that the badge was won. */
  readonly wins: readonly Badge[];
  readonly onDone: () => void;
}

/** The content of a won badge's sheet. */
export function BadgeWins({ wins, onDone }: Props) {
  return (
    <>
      <Text accessibilityRole="header" size={24} weight="bold" style={styles.centred}>
        {wins.length > 0 && AppUtils.pluraliseS(wins.length, 'Achievement Badge')}
      </Text>
      {wins.length > 1 ? (
        // Not a `FlashList`, which needs a parent of a known height.
        <FlatList
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          snapToInterval={SNAP_INTERVAL}
          decelerationRate="fast"
          data={AppUtils.toWonBadges(wins)}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <WonBadgeDescription badge={item} style={styles.stacked} />}
        />
      ) : (
        wins[0] && <WonBadgeDescription badge={wins[0]} style={styles.single} />
      )}
      <Button preset="stretch" label="OK" containerStyle={styles.button} onPress={onDone} />
    </>
  );
}

const WonBadgeDescription = ({ badge, style }: { readonly badge: Badge; readonly style: ViewStyle }) => (
  <View accessible style={[styles.description, style]}>
    <BadgeImage uri={badge.image_url} size="xl" />
    <Text size={22} weight="bold" style={[styles.centred, styles.name]}>
      {badge.short}
    </Text>
    <Text size={18} style={[styles.centred, styles.text]}>
      {badge.text}
    </Text>
    <Text color="secondaryParagraph" style={[styles.centred, styles.details]}>
      {badge.details}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  description: { maxWidth: 250, alignItems: 'center', paddingTop: 20, paddingBottom: 40 },
  stacked: { marginLeft: 30, marginRight: 10 },
  single: { alignSelf: 'center' },
  name: { marginTop: -15 },
  text: { marginBottom: 10 },
  details: { marginBottom: 5 },
  button: { marginHorizontal: 15 },
});
