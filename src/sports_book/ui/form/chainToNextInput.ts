import type { TextInputProps } from 'react-native';

import type { InputRef } from './useInputRef';

/** The settings of a field whose return key moves the focus on, without the keyboard going down in between. */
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
