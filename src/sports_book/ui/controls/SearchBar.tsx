import { memo, useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { StyledTextInput, type StyledTextInputProps } from './StyledTextInput';

interface Props extends StyledTextInputProps {
  /** Turns the whole bar into a button and disables typing. */
  readonly onPress?: () => void;
  readonly onClosePress?: () => void;
}

export const SearchBar = memo(function SearchBar({ onPress, onClosePress, children, style, ...fieldProps }: Props) {
  const { placeholder = 'Search stores, restaurants and more', onChangeText } = fieldProps;
  const [typed, setTyped] = useState('');
  const isEmpty = (fieldProps.value ?? typed) === '';
  const paddingRight = onClosePress ? 75 : 20;

  function changeText(text: string) {
    setTyped(text);
    onChangeText?.(text);
  }

  const content = (
    <>
      <View pointerEvents={onPress ? 'none' : 'auto'} aria-hidden={!!onPress}>
        <StyledTextInput
          role="searchbox"
          size={16}
          autoCorrect={false}
          editable={!onPress}
          aria-label={placeholder}
          {...fieldProps}
          onChangeText={changeText}
          placeholder=""
          style={[styles.field, { paddingRight }, style]}
        />
      </View>
      {/* A field's own placeholder cannot shrink, and would be cut off. */}
      {isEmpty && (
        <View aria-hidden pointerEvents="none" style={[styles.placeholder, { paddingRight }]}>
          <Text size={16} color="secondaryParagraph" numberOfLines={1} adjustsFontSizeToFit>
            {placeholder}
          </Text>
        </View>
      )}
      {onClosePress && (
        <TouchableOpacity accessibilityRole="button" style={styles.close} onPress={onClosePress}>
          <Text size={12}>Close</Text>
        </TouchableOpacity>
      )}
      <Icon iconName="magnify" size={23} color="secondaryParagraph" style={styles.magnifier} />
      {children}
    </>
  );

  if (!onPress) return <View>{content}</View>;
  return (
    <Pressable role="button" aria-label={placeholder} onPress={onPress}>
      {content}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  field: {
    height: 50,
    marginHorizontal: 15,
    paddingLeft: 50,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: AppTheme.colors.whiteOpacity(0.1),
    backgroundColor: AppTheme.colors.purple,
  },
  placeholder: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    marginHorizontal: 16,
    paddingLeft: 50,
  },
  close: {
    position: 'absolute',
    top: 7.5,
    right: 25,
    width: 60,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  magnifier: { position: 'absolute', top: 13, left: 30, zIndex: 1, pointerEvents: 'none' },
});
