import { View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text, type TextProps } from '@/design-system/typography/Text';

interface Props extends Pick<TextProps, 'variant' | 'numberOfLines' | 'testID'> {
  label: string;
  value: string | undefined;
}

/** A bold label above its value, which a screen reader reads as one. The test id is the label's. */
export function Fact({ label, value, variant, numberOfLines, testID }: Props) {
  return (
    <View accessible style={flexStyles.shrink1}>
      <Text variant="labelBold" numberOfLines={numberOfLines} testID={testID}>
        {label}
      </Text>
      <Text variant={variant} numberOfLines={numberOfLines}>
        {value}
      </Text>
    </View>
  );
}
