import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';

/** Tells that a tile can be pressed to change it. */
export function EditFrame() {
  return (
    <View style={styles.ring}>
      <View style={styles.dashes} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { position: 'absolute', inset: -4, borderWidth: 8, borderRadius: 12, borderColor: Colors.white },
  dashes: { flex: 1, borderWidth: 2, borderRadius: 4, borderStyle: 'dashed', borderColor: Colors.brandBlue },
});
