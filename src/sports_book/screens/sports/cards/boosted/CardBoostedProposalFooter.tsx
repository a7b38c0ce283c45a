/*
 * Lays out the bottom strip of a boosted card, with its content packed to the right: a note, a
 * separator, the sponsor's name and the sponsor's logo. Each part appears only when its text is
 * present. The separator needs both the note and the name, and a logo without a name is not shown.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { CARD_FOOTER_HEIGHT } from '@/screens/sports/cards/SharedCardContainer';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly note: string;
  readonly sponsorName: string;
  readonly sponsorLogoUri: string;
}

export const CardBoostedProposalFooter = memo(function CardBoostedProposalFooter(props: Props) {
  // The double negations below turn an empty text into false, which renders nothing, instead of
  // leaving a bare string inside a View.
  const { note, sponsorName, sponsorLogoUri: uri } = props;
  return (
    <View style={styles.row}>
      {!!note && (
        <Text size={12} color="secondaryParagraph" numberOfLines={2} style={styles.note}>
          {note}
        </Text>
      )}
      {!!note && !!sponsorName && <View style={styles.separator} />}
      {!!sponsorName && (
        <Text size={12} color="secondaryParagraph" numberOfLines={1}>
          {sponsorName}
        </Text>
      )}
      {!!sponsorName && !!uri && <Image source={{ uri }} recyclingKey={uri} contentFit="contain" style={styles.logo} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: CARD_FOOTER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 5,
    paddingHorizontal: 15,
  },
  note: { flex: 1 },
  separator: { width: 1.5, height: '60%', backgroundColor: AppTheme.colors.whiteOpacity(0.15) },
  logo: { width: 23, height: 18 },
});
