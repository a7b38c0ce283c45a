import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

/** Shows a time left, "HH:mm:ss", in three boxes. */
export const FreeCoinsCountdown = ({ timeFormat }: { readonly timeFormat: string }) => (
  <View accessible role="timer" aria-label={timeFormat} style={styles.row}>
    {timeFormat.split(':').map((digits, index) => (
      <Fragment key={index}>
        {index > 0 && <Text size={18}>:</Text>}
        <View style={styles.box}>
          <Text weight="bold" color="purple">
            {digits}
          </Text>
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  box: {
    width: 25,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: AppTheme.colors.white,
  },
});
