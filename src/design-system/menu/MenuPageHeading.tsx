import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';

interface MenuPageHeadingProps {
  text: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function MenuPageHeading({ text, style, testID }: MenuPageHeadingProps) {
  return (
    <Text
      variant="heading3"
      accessibilityRole="header"
      maxFontSizeMultiplier={1.3}
      style={[styles.heading, style]}
      testID={testID}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: styleConsts.heading3Spacing, paddingVertical: styleConsts.spacing12 },
});
