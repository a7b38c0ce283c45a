import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { BIG_BUTTON_HEIGHT, Button } from '@/ui/controls/Button';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

/** Above and below "How to pay ?". The lower one counts towards the bottom inset. */
const LINK_MARGIN = 30;

interface Props {
  readonly store: Data__Slide_GiftCardBrand;
  readonly label: string;
  readonly disabled: boolean;
  /** Why the amount is refused. */
  readonly message?: string;
  readonly onReview: () => void;
}

/** The bottom of both amount screens. */
export function AmountFooter({ store, label, disabled, message = '', onReview }: Props) {
  const { bottom } = useSafeAreaInsets();
  useAnnouncement(message);
  return (
    <View style={[styles.footer, { marginBottom: Math.max(0, bottom - LINK_MARGIN) }]}>
      <Button label={label} disabled={disabled} onPress={onReview} />
      {!!message && (
        <Text size={12} weight="bold" color="primary" style={styles.message}>
          {message}
        </Text>
      )}
      <HowToPayLabel onPress={() => RootNavigation.navigate('OffersHowToPayScreen', { store })} />
    </View>
  );
}

const HowToPayLabel = ({ onPress }: { readonly onPress: () => void }) => (
  <Pressable role="button" aria-label="How to pay ?" hitSlop={10} style={styles.link} onPress={onPress}>
    <Icon iconName="chevron-up" size={14} color="secondaryParagraph" />
    <Text size={20} weight="bold" color="secondaryParagraph">
      How to pay ?
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  footer: { height: 140, paddingHorizontal: 15 },
  // Out of the flow, so that the link does not jump while the user types.
  message: { position: 'absolute', top: BIG_BUTTON_HEIGHT + 8, left: 0, right: 0, textAlign: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginVertical: LINK_MARGIN },
});
