import type { TextInputProps } from 'react-native';

import type { InputRef } from './useInputRef';

/** Props that make the return key focus the next field without dismissing the keyboard. */
export function chainToNextInput<Props extends TextInputProps>({
  nextInputRef,
  ...props
}: Props & { readonly nextInputRef?: InputRef }) {
  if (!nextInputRef) return props;
  const onSubmitEditing: TextInputProps['onSubmitEditing'] = (event) => {
    props.onSubmitEditing?.(event);
    nextInputRef.current?.focus();
  };
  return { returnKeyType: 'next', submitBehavior: 'submit', ...props, onSubmitEditing } as const;
}
