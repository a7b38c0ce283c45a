import { Image } from 'expo-image';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

const { violetOpacity, purple } = AppTheme.colors;

interface Props {
  readonly ref?: Ref<ModalHandle>;
  readonly title: string;
  readonly description: string;
}

/** Tells the user that the server has sent an e-mail. */
export function EmailSentModal({ ref, title, description }: Props) {
  const sheet = useRef<ModalHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));

  return (
    <ModalBase ref={sheet} testID="EmailSentModal" containerStyle={styles.sheet} contentContainerStyle={styles.content}>
      <ModalTopGradient
        gradientHeight={150}
        gradientColors={[violetOpacity(0.5), violetOpacity(0)]}
        borderGradientColors={[violetOpacity(0), violetOpacity(0.3)]}
      />
      <Image source={require('@/assets/pictures/emailSent.webp')} contentFit="contain" style={styles.picture} />
      <Text accessibilityRole="header" size={24} weight="bold">
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      <Button label="OK" onPress={hide} />
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: purple },
  content: { paddingHorizontal: 15 },
  picture: { alignSelf: 'center', width: 250, height: 160, marginBottom: 20 },
  description: { marginTop: 15, marginBottom: 25, lineHeight: 20 },
});
