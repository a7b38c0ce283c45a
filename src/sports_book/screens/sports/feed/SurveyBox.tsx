/*
 * Shows a survey invitation as one pressable row that opens the survey's address. One selector
 * decides whether the row appears, and another supplies its texts, link and optional logo.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

export function SurveyBox() {
  const isEnabled = useSelector(SportsBookSelectors.getIsSurveyEnabled);
  const { title, description, uri, logoUrl } = useSelector(SportsBookSelectors.getSurveyConfig);
  // This check follows both selectors because React needs the same hooks in the same order on
  // every render.
  if (!isEnabled) return null;
  // `!!` turns an empty logo URL into false. React Native does not accept a bare string as a child
  // outside a text element.
  return (
    <TouchableOpacity accessibilityRole="link" onPress={() => void AppUtils.openUrlPreview(uri)} style={styles.row}>
      {!!logoUrl && <Image source={{ uri: logoUrl }} contentFit="contain" style={styles.logo} />}
      <View style={styles.texts}>
        <Text size={16} weight="bold" style={styles.title}>
          {title}
        </Text>
        <Text size={12} color="secondaryParagraph" numberOfLines={3}>
          {description}
        </Text>
      </View>
      <Icon iconName="chevron-right" size={20} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 15,
    marginBottom: 15,
    padding: 10,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.gameCardBackground,
  },
  logo: { width: 80, alignSelf: 'stretch', marginRight: 10 },
  texts: { flex: 1 },
  title: { marginBottom: 2, marginRight: 5 },
});
