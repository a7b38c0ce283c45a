import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { cardSizes, offerScale } from '@/screens/sports/cards/cardSizes';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly details: string;
  readonly note: string;
  readonly isInfluencer?: boolean;
  readonly testID: string;
}

/** An offer's title under its note. Without a note the title keeps its place. */
export const CardBoostedProposalDetails = memo(function CardBoostedProposalDetails(props: Props) {
  const { details, note, isInfluencer, testID } = props;
  return (
    <View testID={testID} style={[styles.block, isInfluencer ? styles.atEnd : styles.atStart]}>
      <View style={[styles.noteSpace, !!note && styles.pill]}>
        {!!note && (
          <Text testID={`${testID}.note`} size={10} weight="bold" color="purple" numberOfLines={1}>
            {note}
          </Text>
        )}
      </View>
      <Text
        size={cardSizes.nameSize}
        weight="bold"
        numberOfLines={2}
        style={[styles.title, isInfluencer && styles.titleAtEnd]}
      >
        {details}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { flex: 1, marginTop: 15, marginHorizontal: 15 },
  atStart: { alignItems: 'flex-start', maxWidth: 220 * offerScale },
  atEnd: { alignItems: 'flex-end' },
  noteSpace: { height: 18, marginBottom: 15 },
  pill: { justifyContent: 'center', paddingHorizontal: 6, borderRadius: 6, backgroundColor: AppTheme.colors.white },
  title: { lineHeight: 19 },
  titleAtEnd: { textAlign: 'right' },
});
