import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';
import { flexStyles } from '../style/flexStyles';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';
import { textVariantStyles } from '../typography/textVariantStyles';

interface InfoLinkProps {
  text: string;
  onPress: () => void;
  /** Where several links have the same text. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export function InfoLink({ text, onPress, accessibilityLabel, style, testID = 'info-link', children }: InfoLinkProps) {
  return (
    <Pressable
      onPress={onPress}
      hitSlop={15}
      accessibilityLabel={accessibilityLabel}
      style={({ pressed }) => [styles.link, pressed && styles.pressed, style]}
      testID={testID}
    >
      <Icons.informationCircle fill={Colors.royalBlue} style={iconSizeStyles.small} />
      <Text variant="link" lineHeight={textVariantStyles.link.fontSize} style={flexStyles.shrink1}>
        {text}
      </Text>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: styleConsts.spacing4 },
  pressed: { opacity: 0.6 },
});
