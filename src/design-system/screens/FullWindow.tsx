import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { Colors } from '../colors/Colors';
import { useSystemBars } from './useSystemBars';

/** For what covers the tab bar: its content ends above the system's button bar, and above the keyboard. */
export function FullWindow({ children }: PropsWithChildren) {
  const { buttonBar } = useSystemBars();
  return (
    <>
      <AboveKeyboard style={styles.content}>{children}</AboveKeyboard>
      {buttonBar > 0 && <View style={[styles.buttonBar, { height: buttonBar }]} testID="behind-button-bar" />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  buttonBar: { backgroundColor: Colors.white },
});
