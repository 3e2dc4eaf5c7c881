import { StyleSheet } from 'react-native';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  text: string;
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
  accessibilityLabel: string;
  testID: string;
}

export function TextCollapsable({ text, isExpanded, setIsExpanded, accessibilityLabel, testID }: Props) {
  const Chevron = isExpanded ? Icons.chevronUp : Icons.chevronDown;
  return (
    <Pressable
      onPress={() => setIsExpanded(!isExpanded)}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ expanded: isExpanded }}
      style={styles.row}
      testID={testID}
    >
      <Text variant="labelBold">{text}</Text>
      <Chevron style={iconSizeStyles.small} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, minHeight: 44 },
});
