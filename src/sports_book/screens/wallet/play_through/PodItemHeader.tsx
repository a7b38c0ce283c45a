/*
 * Shows a pod's picture beside its creation date, time and ID, in a small size for the cards and a
 * big one for the picks sheet.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { DateFormatters } from '@/common/time/DateFormatters';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

/**
 * The keys are also the allowed values of the `size` prop, so a new entry here extends the prop's
 * type.
 */
const SIZES = { small: { picture: 35, date: 14 }, big: { picture: 55, date: 20 } } as const;

interface Props {
  readonly imageSource: number;
  readonly podFkey: string;
  /**
   * In milliseconds; it feeds both the date and the time.
   */
  readonly createdStamp: number;
  readonly size: keyof typeof SIZES;
}

export function PodItemHeader({ imageSource, podFkey, createdStamp, size }: Props) {
  const { picture, date } = SIZES[size];
  return (
    <View style={styles.row}>
      <Image source={imageSource} contentFit="contain" style={{ width: picture, height: picture }} />
      <View style={styles.texts}>
        <Text size={date} weight="bold" numberOfLines={1} adjustsFontSizeToFit>
          {DateFormatters.formatReportVisualDate(createdStamp)}
        </Text>
        <Text size={10} color="secondaryParagraph">
          {`${DateFormatters.formatTimeAtSuffixOnly(createdStamp)} • Pod ID: ${AppUtils.getPodId(podFkey)}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * `flex: 1` limits the width of the texts, so a long date shrinks to fit its single line.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 5 },
});
