/*
 * Sets a heading above a group, with room beside it for controls passed as children. The text
 * takes all the width that is left, which pushes the children to the far edge, and its role lets
 * screen readers announce it as a header.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

export function GroupHeading({ text, children }: PropsWithChildren<{ text: string }>) {
  return (
    <View style={styles.row}>
      <Text variant="heading5" accessibilityRole="header" style={flexStyles.flex1}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: styleConsts.spacing16,
    marginBottom: styleConsts.spacing8,
  },
});
