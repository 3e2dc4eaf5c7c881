import { StyleSheet, View } from 'react-native';
import type * as Phone from './GestureRoot';

/** Gestures in a browser need no root of their own. */
export const GestureRoot: typeof Phone.GestureRoot = ({ style, ...props }) => (
  <View style={style ?? styles.filled} {...props} />
);

const styles = StyleSheet.create({
  filled: { flex: 1 },
});
