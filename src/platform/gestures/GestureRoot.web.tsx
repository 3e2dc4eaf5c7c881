import { StyleSheet, View } from 'react-native';
import type * as Phone from './GestureRoot';

/** Gestures in a browser need no root, so their code can wait for the first view that has some. */
export const GestureRoot: typeof Phone.GestureRoot = ({ style, ...props }) => (
  <View style={style ?? styles.filled} {...props} />
);

const styles = StyleSheet.create({
  filled: { flex: 1 },
});
