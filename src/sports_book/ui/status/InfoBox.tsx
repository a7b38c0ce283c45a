import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { type AppTextProps, Text } from '@/ui/text/Text';

interface Props {
  readonly description: string;
  readonly labelSize?: AppTextProps['size'];
  readonly labelWeight?: AppTextProps['weight'];
  readonly labelColor?: AppTextProps['color'];
  readonly labelStyle?: AppTextProps['style'];
}

export const InfoBox = ({ description, labelSize = 12, labelWeight, labelColor, labelStyle }: Props) => (
  <View style={styles.box}>
    <Icon iconName="info" size={17} />
    <Text size={labelSize} weight={labelWeight} color={labelColor} style={[styles.label, labelStyle]}>
      {description}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 20,
    padding: 12,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  label: { flex: 1, lineHeight: 17 },
});
