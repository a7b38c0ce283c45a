import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppUtilsCore } from '@/common/AppUtilsCore';
import { setClipboardText } from '@/common/device/clipboard';

import { Button } from './Button';

const COPIED_MILLIS = 3000;

interface Props {
  readonly value: string;
  /** Copies the value without any whitespace. */
  readonly trim?: boolean;
  readonly onCopySuccess?: () => void;
}

/** Reads "Copied" for a moment once the value is on the clipboard. */
export function CopyButton({ value, trim, onCopySuccess }: Props) {
  const [isCopied, setCopied] = useState(false);

  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_MILLIS);
    return () => clearTimeout(timer);
  }, [isCopied]);

  async function copy() {
    if (!(await setClipboardText(trim ? AppUtilsCore.removeSpaces(value) : value))) return;
    onCopySuccess?.();
    setCopied(true);
  }

  return (
    <Button
      size="small"
      type={isCopied ? 'secondary' : 'primary'}
      label={isCopied ? 'Copied' : 'Copy'}
      iconName={isCopied ? 'check' : 'copy'}
      iconSize={17}
      containerStyle={styles.button}
      onPress={copy}
    />
  );
}

const styles = StyleSheet.create({ button: { width: 90 } });
