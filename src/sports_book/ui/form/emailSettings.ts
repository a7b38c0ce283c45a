import type { TextInputProps } from 'react-native';

export const emailSettings = {
  keyboardType: 'email-address',
  textContentType: 'emailAddress',
  autoCorrect: false,
  autoCapitalize: 'none',
} as const satisfies TextInputProps;
