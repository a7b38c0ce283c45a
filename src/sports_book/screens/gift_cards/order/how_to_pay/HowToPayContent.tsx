import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

interface StepProps {
  readonly number: number;
  readonly title: string;
  readonly description: string;
}

const NumberedBulletPoint = ({ number, title, description }: StepProps) => (
  <View style={[styles.step, { width: AppUtils.deviceWidth / 1.3 }]}>
    <View style={styles.circle}>
      <Text size={16}>{`0${number}`}</Text>
    </View>
    <View style={styles.texts}>
      <Text size={16}>{title}</Text>
      <Text color="secondaryParagraph">{description}</Text>
    </View>
  </View>
);

export const HowToPayContent = () => (
  <>
    <Text
      size={16}
      accessibilityLabel="Use your XP to purchase gift cards from your favourite brands!"
      style={styles.introduction}
    >
      Use your <InlinePicture Picture={ImageIcons.xpIcon} size={20} drop={4} /> to purchase gift cards from your
      favourite brands!
    </Text>
    {Constants.offersDescriptions.map(({ title, description }, index) => (
      <NumberedBulletPoint key={title} number={index + 1} title={title} description={description} />
    ))}
  </>
);

const styles = StyleSheet.create({
  introduction: { lineHeight: 25 },
  step: { marginTop: 20, flexDirection: 'row', gap: 15 },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  texts: { flex: 1, gap: 5 },
});
