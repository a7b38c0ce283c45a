import { StyleSheet } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

/** The sponsor note, which the app stores require of a sweepstakes. */
export function DrawerDescription() {
  const company = AppUtils.isPlatformAndroid ? 'Google' : 'Apple';
  return (
    <Text size={10} color="secondaryParagraph" style={styles.note}>
      {`The sweepstakes is solely sponsored and administered by Quarn Inc. ${company} is not a sponsor of, affiliate with, or responsible for conducting, the sweepstakes`}
    </Text>
  );
}

const styles = StyleSheet.create({ note: { marginHorizontal: 15, lineHeight: 15 } });
