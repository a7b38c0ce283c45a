import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

import { FormValidators } from './FormValidators';
import { InputBase, type InputBaseProps } from './InputBase';

/** The referrer code field. It renders as a link until the user presses it. */
export function CouponCodeInput({ onChangeText, ...props }: InputBaseProps) {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) {
    return (
      <LinkifiedText
        text="Have a Referrer Code? <link>Enter</link>"
        linkColor="goldGradient"
        handlers={[() => setOpen(true)]}
      />
    );
  }
  return (
    <View style={styles.column}>
      <Text>Enter Referrer Code</Text>
      <InputBase
        {...props}
        autoFocus
        label="Referrer Code (Optional)"
        maxLength={20}
        returnKeyType="go"
        autoCapitalize="none"
        onChangeText={(text) => onChangeText?.(FormValidators.alphaNumericReplacement(text))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
