import type { ComponentType, MouseEvent } from 'react';
import { Text, type TextProps } from 'react-native';
import { isOpenableAddress } from '../address-opener/isOpenableAddress';
import type * as Phone from './LinkText';

/** react-native-web draws a text with an `href` as the browser's own link, which the keyboard reaches too. */
const Anchor = Text as unknown as ComponentType<TextProps & { href?: string; onClick: (event: MouseEvent) => void }>;

export const LinkText: typeof Phone.LinkText = ({ address, onPress, ...rest }) => (
  <Anchor
    {...rest}
    href={isOpenableAddress(address) ? address : undefined}
    onClick={(event) => {
      event.preventDefault();
      event.stopPropagation();
      onPress();
    }}
  />
);
