import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import type { ThemeColor } from '@/common/AppTheme';
import { InfoButton } from '@/ui/controls/InfoButton';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { CardContainer } from '@/ui/layout/CardContainer';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  /** In cents. */
  readonly value: number;
  readonly description?: ReactNode;
  /** Adds an info button that shows this text. */
  readonly infoDescription?: string;
  /** For a `<link>` in `infoDescription`. */
  readonly onInfoLinkPress?: () => void;
  /** The row grows beyond it when its texts need more lines. */
  readonly height: number;
  /** No frame, for use inside another card. */
  readonly isRawCard?: boolean;
  readonly backgroundColor?: ThemeColor;
  readonly onPress?: () => void;
  /** Rendered inside the frame, below the texts. */
  readonly children?: ReactNode;
}

/** One part of the cash balance. */
export function QuarnCashBalance({ title, value, description, infoDescription, onPress, ...props }: Props) {
  const content = (
    <View style={[styles.content, { minHeight: props.height }]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.titleLine}>
            <Text size={16} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
              {title}
            </Text>
            <ImageIcons.quarn_cash_vertical_Icon width={12} height={16} />
            <Text size={16} weight="bold">
              {CashAmountFormatters.toQuarnCash(value)}
            </Text>
            {!!infoDescription && (
              <InfoButton subject={title} text={infoDescription} onTextLinkPress={props.onInfoLinkPress} />
            )}
          </View>
          {!!description && (
            <Text size={12} color="secondaryParagraph" style={styles.description}>
              {description}
            </Text>
          )}
        </View>
        {onPress && (
          <View pointerEvents="none" aria-hidden>
            <HeaderButton iconName="chevron-right" variant="flat" containerSize={24} iconSize={11} />
          </View>
        )}
      </View>
      {props.children}
    </View>
  );
  const row = onPress ? (
    // VoiceOver does not reach the info button inside another button, so the hint repeats its text.
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint={infoDescription?.replace(/<\/?link>/g, '')}
      onPress={onPress}
    >
      {content}
    </TouchableOpacity>
  ) : (
    content
  );

  if (props.isRawCard) return row;
  return (
    <CardContainer backgroundColor={props.backgroundColor} containerStyle={styles.frame}>
      {row}
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 10 },
  content: { justifyContent: 'center', paddingVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  texts: { flex: 1, gap: 5 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1 },
  description: { lineHeight: 15 },
});
