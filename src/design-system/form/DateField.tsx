import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import type { IconComponent } from '../icons/IconComponent';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';
import { PreRedesignText } from '../typography/PreRedesignText';

interface DateFieldProps {
  value: string;
  icon?: IconComponent;
  iconPosition?: 'left' | 'right';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function DateField({
  value,
  icon: Icon = Icons.calendar,
  iconPosition = 'right',
  onPress,
  style,
  testID,
}: DateFieldProps) {
  return (
    <Pressable onPress={onPress} testID={testID}>
      {({ pressed }) => (
        <View
          style={[styles.field, iconPosition === 'left' ? styles.left : styles.right, pressed && styles.pressed, style]}
        >
          <PreRedesignText spacing="normal" style={styles.text}>
            {value}
          </PreRedesignText>
          <Icon
            fill={PreRedesignColors.brandBlue}
            style={[styles.icon, iconPosition === 'left' ? styles.iconLeft : styles.iconRight]}
          />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 20,
    borderWidth: 1,
    borderColor: PreRedesignColors.dolphinGrey,
    borderRadius: 6,
    backgroundColor: PreRedesignColors.white,
  },
  pressed: { backgroundColor: PreRedesignColors.pressedItemGrey },
  left: { paddingLeft: 48 },
  right: { paddingRight: 48 },
  text: { flexShrink: 1, minWidth: 0 },
  icon: { position: 'absolute', width: 24, height: 24 },
  iconLeft: { left: 12 },
  iconRight: { right: 12 },
});
