import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';

/** As thick as a field with the focus has it, so that the text stays where it is. */
const thickBorder = { borderWidth: 2, padding: 0, paddingHorizontal: 14.5 };

export const fieldStyles = StyleSheet.create({
  recognised: { ...thickBorder, borderColor: Colors.successGreen },
  invalid: { ...thickBorder, borderColor: Colors.warningRed },
});
