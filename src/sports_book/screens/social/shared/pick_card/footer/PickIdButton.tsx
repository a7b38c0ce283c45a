import { Pressable, StyleSheet, View } from 'react-native';

import { DateFormatters } from '@/common/time/DateFormatters';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { PubNubManager } from '@/server/social/PubNubManager';
import { copyWithSnackBar } from '@/ui/controls/copyWithSnackBar';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

function copyPickId(pick: Data__SB_Pick) {
  // The event chat offers to share this pick for as long as the clipboard holds its id.
  PubNubManager.handleSaveLastCopiedPickMeta(pick);
  void copyWithSnackBar(pick.id, 'Copied Pick ID');
}

/** The pick's id, its number of copies and when it was placed. A press copies the id to the clipboard. */
export const PickIdButton = ({ pick }: { readonly pick: Data__SB_Pick }) => (
  <Pressable role="button" accessibilityHint="Copies the ID" style={styles.block} onPress={() => copyPickId(pick)}>
    <View style={styles.row}>
      {!!pick.copy_count && (
        <View style={styles.copies}>
          <Text size={12} color="purple">
            {pick.copy_count}
          </Text>
          <Icon iconName="user-solid" size={10} color="purple" />
          <Text size={12} weight="bold" color="purple">
            •
          </Text>
        </View>
      )}
      <CardLine size={13} style={styles.id}>
        Pick ID: {pick.id}
      </CardLine>
      <Icon iconName="copy" size={13} color="purple" />
    </View>
    <CardLine size={13} style={styles.date}>
      ↵ {DateFormatters.formatDateTime(pick.created_timestamp_utc)}
    </CardLine>
  </Pressable>
);

const styles = StyleSheet.create({
  block: { flex: 1, gap: 3 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
  copies: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  id: { flexShrink: 1 },
  date: { textAlign: 'right' },
});
