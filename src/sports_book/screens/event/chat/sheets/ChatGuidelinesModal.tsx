import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

const rules = [
  '<b>Be respectful of others</b>: no insults, threats or offensive language.',
  '<b>Be polite - greet others</b>, avoid interrupting and keep your messages short.',
  '<b>Stay on topic</b>: no spam, and no promotion of products or services.',
  '<b>Respect privacy</b>: do not ask anybody for personal information.',
];

/** Opens by itself until the rules have been accepted on this device. "I Agree" is the only way to close it. */
export function ChatGuidelinesModal() {
  const sheet = useRef<ModalHandle>(null);

  useEffect(() => {
    if (!PersistentStorage.getChatRulesAcceptanceState()) sheet.current?.show();
  }, []);

  function agree() {
    PersistentStorage.setChatRulesAcceptanceState(true);
    sheet.current?.hide();
  }

  return (
    <ModalBase
      ref={sheet}
      disableSwipe
      disableBackdropPress
      hidePullItem
      FooterComponent={<Button label="I Agree" containerStyle={styles.button} onPress={agree} />}
    >
      <Text accessibilityRole="header" size={25} weight="bold" style={styles.title}>
        Chat Guidelines
      </Text>
      <Image source={require('@/assets/pictures/chatRulesBg.webp')} contentFit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text size={16}>👋 Welcome to the chat! Please follow the guidelines below.</Text>
        {rules.map((rule) => (
          <View key={rule} style={styles.rule}>
            <Icon iconName="filled-checkmark" size={20} />
            <Text size={16} style={styles.ruleText}>
              {MarkdownUtils.toBoldText(rule)}
            </Text>
          </View>
        ))}
        <Text size={16}>
          If you see a rule being broken, hold the message to alert a moderator. Our moderators keep the chat pleasant
          for everyone.
        </Text>
      </View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  picture: { height: 120, marginVertical: 20, backgroundColor: AppTheme.colors.purple },
  texts: { gap: 15, paddingHorizontal: 15 },
  rule: { flexDirection: 'row', gap: 10 },
  ruleText: { flex: 1 },
  button: { marginTop: 20, marginHorizontal: 15 },
});
