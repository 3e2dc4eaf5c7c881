import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';

export function FirstView() {
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.name}>
        Veluno
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.brandBlue },
  name: { color: Colors.white, fontSize: 44, fontWeight: '700' },
});
