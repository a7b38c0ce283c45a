import { StyleSheet, View } from 'react-native';

import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { CARD_MULTI_SELECTION_HEADER_HEIGHT } from '@/screens/social/shared/pick_card/CardMultiSelectionHeader';
import { SGPIcon } from '@/screens/social/shared/pick_card/SGPIcon';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

export function MultiSelectionHeader({ selection }: { readonly selection: Data__SB_ShoppingCartProposalItem }) {
  const { title, subtitle } = UIPickUtils.getSGPHeaderText({
    t_121_event_info: selection.t_121_event_info,
    event_start_timestamp_utc: selection.event.event_start_timestamp_utc,
  });
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <CardLine accessibilityRole="header" weight="bold">
          {title}
        </CardLine>
        <CardLine size={12} color="secondaryParagraph">
          {subtitle}
        </CardLine>
      </View>
      {selection.isSGPSupported && <SGPIcon type="blue" size="small" />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: CARD_MULTI_SELECTION_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
  },
  texts: { flex: 1 },
});
