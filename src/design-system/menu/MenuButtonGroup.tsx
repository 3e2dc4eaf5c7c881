import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../typography/Text';
import { menuStyles } from './menuStyles';

export interface MenuButtonGroupProps {
  heading?: string;
  onHeadingPress?: () => void;
  children: ReactNode;
}

export function MenuButtonGroup({ heading, onHeadingPress, children }: MenuButtonGroupProps) {
  return (
    <View style={menuStyles.menuGroup}>
      {heading ? (
        <Text
          variant="heading5"
          accessibilityRole="header"
          style={menuStyles.heading}
          onPress={onHeadingPress}
          suppressHighlighting
        >
          {heading}
        </Text>
      ) : null}
      <View>{children}</View>
    </View>
  );
}
