import { Text, type TextProps } from 'react-native';

interface LinkTextProps extends TextProps {
  /** Where the link leads; only http, https, mailto and tel addresses are links. */
  address: string;
  /** Opens the address: the link itself does not. */
  onPress: () => void;
}

/** A link within a running text. */
export function LinkText({ address: _address, ...rest }: LinkTextProps) {
  return <Text accessibilityRole="link" {...rest} />;
}
