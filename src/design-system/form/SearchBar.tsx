import type { Ref } from 'react';
import type { TextInputProps as PlatformTextInputProps, StyleProp, ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { Icons } from '../icons/Icons';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { TextInput, type TextInputHandle } from './TextInput';

interface SearchBarProps {
  ref?: Ref<TextInputHandle>;
  type?: 'generic' | 'address';
  textInputProps?: PlatformTextInputProps;
  containerStyle?: StyleProp<ViewStyle>;
}

const kindOfInput: Record<'generic' | 'address', PlatformTextInputProps> = {
  generic: {},
  address: { autoComplete: 'street-address', textContentType: 'fullStreetAddress', keyboardType: 'ascii-capable' },
};

export function SearchBar({ ref, type = 'generic', textInputProps, containerStyle }: SearchBarProps) {
  return (
    <TextInput
      ref={ref}
      textInputProps={{ returnKeyType: 'search', ...kindOfInput[type], ...textInputProps }}
      containerStyle={containerStyle}
      icon={{ icon: Icons.lookingGlass, fill: Colors.whaleGrey, style: iconSizeStyles.large }}
    />
  );
}
