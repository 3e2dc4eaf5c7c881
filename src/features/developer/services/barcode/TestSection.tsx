import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton, type TextButtonProps } from '@/design-system/buttons/TextButton';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';

export function TestSection({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <View style={flexStyles.gap8}>
      <Text variant="heading5" accessibilityRole="header">
        {heading}
      </Text>
      {children}
    </View>
  );
}

export function TestButton(props: Pick<TextButtonProps, 'text' | 'onPress'>) {
  return <TextButton {...props} variant="secondary" size="small" style={styles.button} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
});
