import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/controls/Button';
import { ScreenShadow } from '@/ui/screen/ScreenShadow';
import { Text } from '@/ui/text/Text';

export interface VerifyIdBottomSlideProps {
  readonly title: string;
  readonly description: string;
  readonly buttonTitle: string;
  readonly onSubmit: () => void;
}

export const VerifyIdBottomSlide = ({ title, description, buttonTitle, onSubmit }: VerifyIdBottomSlideProps) => (
  <View style={styles.panel}>
    <ScreenShadow position="top" style={styles.shadow} />
    <View style={styles.texts}>
      <Text accessibilityRole="header" size={22} weight="bold" style={styles.title}>
        {title}
      </Text>
      <Text size={16} color="secondaryParagraph" style={styles.description}>
        {description}
      </Text>
    </View>
    <Button label={buttonTitle} containerStyle={styles.button} onPress={onSubmit} />
  </View>
);

const styles = StyleSheet.create({
  // 1 to the picture's 1.2, or more where the text needs it.
  panel: { minHeight: `${100 / 2.2}%`, justifyContent: 'space-between' },
  shadow: { top: -20, transform: [{ rotate: '180deg' }] },
  texts: { paddingTop: 30, paddingHorizontal: 20, gap: 15 },
  title: { textAlign: 'center' },
  description: { textAlign: 'center', lineHeight: 22 },
  button: { margin: 15 },
});
