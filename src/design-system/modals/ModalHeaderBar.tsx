import { StyleSheet, View, type ViewProps } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';

export function ModalHeaderBar({ style, testID, children }: Pick<ViewProps, 'style' | 'testID' | 'children'>) {
  return (
    <View style={[styles.bar, style]} testID={testID}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 54,
    backgroundColor: PreRedesignColors.brandBlue,
  },
});
