/*
 * Draws one row of a transaction list as a white card. The body holds an optional brand image, two
 * lines of text and an optional icon, and the footer below it holds the date, an optional label
 * and an optional "Cancel" button. Texts, icon and press handler arrive ready-made as a
 * Presentation, so nothing here depends on the kind of transaction.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { DateFormatters } from '@/common/time/DateFormatters';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import type { Presentation } from './presentationOf';

const { colors } = AppTheme;

interface Props extends Presentation {
  /**
   * Milliseconds since the epoch, the same unit that shownAt compares with the device's clock.
   */
  readonly timestamp: number;
  /** Shown before the texts. With it, the amount line is smaller. */
  readonly brandImage?: ReactNode;
  /**
   * The button has its own press handler, separate from the onPress of the card.
   */
  readonly isCancelButtonVisible?: boolean;
  readonly testID: string;
}

/**
 * The card has a fixed height and hides its overflow, so a wrapped second line would be cut off.
 * Long texts shrink to fit instead.
 */
const onOneLine = { numberOfLines: 1, adjustsFontSizeToFit: true };

/** The layout that all rows of the transaction lists share. */
export function TransactionCard({ brandImage, footerLabel, onPress, testID, ...props }: Props) {
  const content = (
    <>
      <View style={styles.body}>
        {brandImage}
        <View style={styles.texts}>
          <Text size={16} weight="bold" color="purple" {...onOneLine}>
            {props.title}
          </Text>
          <Text size={brandImage ? 12 : 14} color="secondaryParagraph" style={styles.amountLine} {...onOneLine}>
            {props.amountLine}
          </Text>
        </View>
        {props.icon}
      </View>
      <View style={styles.footer}>
        <Icon iconName="calendar" size={13} color="purple" />
        <Text size={12} color="purple" style={styles.date}>
          {DateFormatters.formatDateTime(props.timestamp)}
        </Text>
        {!!footerLabel && (
          <Text size={12} color="purple" style={styles.label} {...onOneLine}>
            {footerLabel}
          </Text>
        )}
        {props.isCancelButtonVisible && (
          <Button
            label="Cancel"
            size="tiny"
            color="custom"
            containerStyle={styles.cancel}
            labelStyle={styles.cancelLabel}
            onPress={() => RootNavigation.navigate('UnavailableWithdrawScreen')}
          />
        )}
      </View>
    </>
  );

  // Only a row with something to open gets the button role. The others stay plain views, so
  // assistive technology does not announce them as pressable.
  return onPress ? (
    <Pressable testID={testID} role="button" style={styles.card} onPress={onPress}>
      {content}
    </Pressable>
  ) : (
    <View testID={testID} style={styles.card}>
      {content}
    </View>
  );
}

/**
 * The footer takes 35 of the card's 95 points and the body's flex fills the other 60. In the
 * footer the date grows, which pushes the label and "Cancel" to the right edge, and only the label
 * may shrink when space is short.
 */
const styles = StyleSheet.create({
  card: { height: 95, marginTop: 15, borderRadius: 5, backgroundColor: colors.white, overflow: 'hidden' },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 15 },
  texts: { flex: 1, gap: 3 },
  amountLine: { lineHeight: 18 },
  footer: {
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 15,
    backgroundColor: colors.purpleOpacity(0.05),
  },
  date: { flexGrow: 1 },
  label: { flexShrink: 1 },
  cancel: { backgroundColor: colors.purple },
  cancelLabel: { fontSize: 12 },
});
