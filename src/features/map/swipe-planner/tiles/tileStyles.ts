/*
 * The common base of the tiles: fills the parent and clips what overflows.
 */
import { StyleSheet } from 'react-native';

export const tileStyles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 0.5, overflow: 'hidden' },
});
