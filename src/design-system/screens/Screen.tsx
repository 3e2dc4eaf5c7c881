import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { SafeInsetTop } from './SafeInsetTop';

interface ScreenProps extends ViewProps {
  /** For screens without a header: keeps the content clear of the phone's status bar. */
  useSafeInset?: boolean;
  insetStyle?: StyleProp<ViewStyle>;
}

export function Screen({ useSafeInset = false, style, insetStyle, children, ...rest }: ScreenProps) {
  return (
    <View {...rest} style={[styles.screen, style]}>
      {useSafeInset && <SafeInsetTop style={[styles.inset, insetStyle]} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.clearBlue },
  inset: { backgroundColor: Colors.brandBlue },
});
