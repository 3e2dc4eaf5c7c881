import { StyleSheet } from 'react-native';

/** On a tablet or a desktop, content stands in the middle and stays as wide as reads well. */
export const columnStyles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 640 },
});
