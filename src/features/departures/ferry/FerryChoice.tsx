/*
 * Draws one option in a list of ferry stops or lines as a pressable row with a check box. Row and
 * check box call the same handler, and neither keeps the choice here: the parent owns it and
 * passes it back through isChosen.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { CheckBox } from '@/design-system/form/CheckBox';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { TransportTypeLabel } from '../public/ferry/TransportTypeLabel';

interface Props {
  /**
   * Absent for an option that isn't a line; then no line label is drawn.
   */
  lineNumber?: string;
  text: string;
  isChosen: boolean;
  onPress(): void;
  testID: string;
}

/** The whole row takes a press; keyboard and screen reader meet only its check box. */
export function FerryChoice({ lineNumber, text, isChosen, onPress, testID }: Props) {
  // The visible texts are hidden from screen readers, so the check box has to repeat them in its
  // own label: line "F1" with text "Quay - Harbour" is announced as "F1, Quay - Harbour". Removing
  // that label would leave the option without a spoken name.
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.heavenBlue}
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      style={styles.row}
      testID={testID}
    >
      <View aria-hidden style={styles.name}>
        {lineNumber !== undefined && <TransportTypeLabel transportType="Ferry" lineNumber={lineNumber} />}
        <Text style={flexStyles.flex1}>{text}</Text>
      </View>
      <CheckBox
        value={isChosen}
        onValueChange={onPress}
        accessibilityLabel={lineNumber ? `${lineNumber}, ${text}` : text}
      />
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
});
