/*
 * Shows one titled value of a pod, with small icons inside the text. `PodItemCell` adds the title
 * and the info button, and `PodValue` swaps placeholder words for icons; the footer of a pod's
 * card uses `PodValue` directly.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PodCell } from '@/store/app_utils/pods';
import { InfoButton } from '@/ui/controls/InfoButton';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly podCell: PodCell;
  /** Puts the value beside the title instead of under it. */
  readonly isRow?: boolean;
  readonly onLearnMore: () => void;
}

export function PodItemCell({ podCell: { title, value, infoText, isLearnMoreVisible }, isRow, onLearnMore }: Props) {
  const link = isLearnMoreVisible ? { label: 'Learn More', onPress: onLearnMore } : undefined;
  return (
    <View style={isRow ? styles.row : styles.column}>
      <Text size={10} color="secondaryParagraph">{`${title}:`}</Text>
      <PodValue
        value={value}
        infoIcon={!!infoText && <InfoButton subject={title} text={infoText} link={link} size={10} />}
      />
    </View>
  );
}

/** Renders a text of `getPodItemConfig`, with icons in place of its placeholders. */
export function PodValue({ value, infoIcon }: { readonly value: string; readonly infoIcon: ReactNode }) {
  // `infoIcon` may be `false`, which renders nothing. It must not be null or undefined, because
  // `??` below would then print the placeholder word itself.
  const icons: Record<string, ReactNode> = {
    qcIcon: <ImageIcons.quarn_cash_vertical_Icon width={12} height={12} />,
    infoIcon,
  };
  // The capturing group keeps the placeholders in the result: "qcIcon 5.00 infoIcon" gives
  // "qcIcon", "5.00" and "infoIcon" once the empty ends are filtered out. The spaces around them
  // are dropped, and the row's gap replaces them.
  const parts = value.split(/ ?(qcIcon|infoIcon) ?/).filter(Boolean);
  return (
    <View style={styles.row}>
      {parts.map((part, index) => (
        <Fragment key={index}>{icons[part] ?? <Text size={10}>{part}</Text>}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3, minHeight: 13 },
  column: { gap: 2 },
});
