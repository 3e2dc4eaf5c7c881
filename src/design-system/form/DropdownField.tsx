import { StyleSheet, View } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { Icons } from '../icons/Icons';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { PreRedesignText } from '../typography/PreRedesignText';

interface DropdownFieldProps extends Omit<PressableProps, 'children'> {
  text: string;
  isOpen: boolean;
  numberOfLines?: number;
}

/** What the closed select field shows; the open list shows the same once more. */
export function DropdownField({ text, isOpen, numberOfLines, ...rest }: DropdownFieldProps) {
  const Indicator = isOpen ? Icons.chevronUp : Icons.chevronDown;
  return (
    <Pressable {...rest} accessibilityState={{ expanded: isOpen }}>
      <View style={styles.content}>
        <PreRedesignText
          size={isOpen ? 'semibold' : 'regular'}
          spacing="normal"
          numberOfLines={numberOfLines}
          style={styles.text}
        >
          {text}
        </PreRedesignText>
        <Indicator fill={PreRedesignColors.deepOcean} style={styles.indicator} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 20,
    paddingHorizontal: 12,
  },
  text: { flexShrink: 1, minWidth: 0 },
  indicator: { width: 16, height: 16 },
});
