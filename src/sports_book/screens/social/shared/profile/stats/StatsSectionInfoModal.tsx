import { Image } from 'expo-image';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { ScreenShadow } from '@/ui/screen/ScreenShadow';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly title: string;
  /** May contain `<bold>` and `<title>` parts. Parts with any other tag are left out. */
  readonly info: string;
  /** A picture; may be empty. */
  readonly url: string;
  readonly onDone: () => void;
}

function renderPart(part: string, index: number) {
  const parsed = MarkdownUtils.getParsedText(part);
  if (!parsed) return part;
  const isTitle = parsed.tag === 'title';
  if (!isTitle && parsed.tag !== 'bold') return null;
  return (
    <Text key={index} weight="bold" size={isTitle ? 20 : 14} style={isTitle && styles.centred}>
      {parsed.value}
    </Text>
  );
}

export function StatsSectionInfoModal({ ref, title, info, url, onDone }: Props) {
  const footer = (
    <View>
      <ScreenShadow style={styles.shadow} />
      <Button label="Got It" containerStyle={styles.button} onPress={onDone} />
    </View>
  );
  return (
    <ModalBase ref={ref} FooterComponent={footer}>
      <Text accessibilityRole="header" size={22} weight="bold" style={[styles.block, styles.centred]}>
        {title}
      </Text>
      {!!url && <Image source={{ uri: url }} style={styles.picture} />}
      <Text style={styles.block}>{MarkdownUtils.getSplitText(info).map(renderPart)}</Text>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 15, marginBottom: 20 },
  centred: { textAlign: 'center' },
  picture: { width: '100%', aspectRatio: 75 / 29, marginBottom: 15, backgroundColor: AppTheme.colors.purple },
  shadow: { bottom: '100%' },
  button: { marginTop: 15, marginHorizontal: 15 },
});
