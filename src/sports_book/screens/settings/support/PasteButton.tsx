import { StyleSheet } from 'react-native';

import { getClipboardText } from '@/common/device/clipboard';
import { SocialUtils } from '@/model/social/SocialUtils';
import { Button } from '@/ui/controls/Button';

export const MAX_PICK_ID_LENGTH = 10;

/** Lies over the right end of the pick ID field. It ignores a clipboard that does not hold a pick ID. */
export function PasteButton({ onGetPickID }: { readonly onGetPickID: (text: string) => void }) {
  async function paste() {
    const text = await getClipboardText();
    if (text.length <= MAX_PICK_ID_LENGTH && SocialUtils.isValidPickId(text.trim())) onGetPickID(text);
  }

  return <Button label="Paste" size="small" type="secondary" containerStyle={styles.button} onPress={paste} />;
}

const styles = StyleSheet.create({ button: { position: 'absolute', top: 5.5, right: 6 } });
