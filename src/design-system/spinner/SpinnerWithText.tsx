import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';
import { Spinner, type SpinnerProps } from './Spinner';

interface SpinnerWithTextProps extends SpinnerProps {
  children: ReactNode;
}

export function SpinnerWithText({ children, ...spinnerProps }: SpinnerWithTextProps) {
  return (
    <View style={styles.row}>
      <Spinner {...spinnerProps} />
      <Text>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: styleConsts.spacing8,
    paddingRight: styleConsts.spacing16,
  },
});
