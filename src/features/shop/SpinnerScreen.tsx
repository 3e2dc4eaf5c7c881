/*
 * A screen that holds nothing but a spinner, centred along the screen's main axis.
 */
import { StyleSheet } from 'react-native';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';

export function SpinnerScreen() {
  return (
    <Screen style={styles.centered}>
      <Spinner />
    </Screen>
  );
}

const styles = StyleSheet.create({
  centered: { justifyContent: 'center' },
});
