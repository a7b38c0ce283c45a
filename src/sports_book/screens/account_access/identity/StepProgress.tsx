import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

/** One bar per step. The bars fill from the left, whichever steps are done. */
export function StepProgress({ steps }: { readonly steps: readonly boolean[] }) {
  const done = steps.filter(Boolean).length;
  return (
    <View accessible role="progressbar" aria-label={`${done} of ${steps.length} steps done`} style={styles.row}>
      {steps.map((_, index) => (
        <View key={index} style={[styles.bar, index < done && styles.filled]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 15, right: 15, bottom: '20%', flexDirection: 'row', gap: 10 },
  bar: { flex: 1, height: 5, borderRadius: 2.5, backgroundColor: AppTheme.colors.whiteOpacity(0.05) },
  filled: { backgroundColor: AppTheme.colors.white },
});
