import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { TextVariant } from '@/design-system/typography/textVariantStyles';

interface BlockProps {
  title: string;
  children: ReactNode;
}

export const Header1Block = (props: BlockProps) => <Block variant="heading3" {...props} />;
export const Header2Block = (props: BlockProps) => <Block variant="heading5" {...props} />;
export const Header3Block = (props: BlockProps) => <Block variant="label" {...props} />;

export function Row({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

function Block({ variant, title, children }: BlockProps & { variant: TextVariant }) {
  return (
    <View style={styles.block}>
      <Text variant={variant} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: styleConsts.spacing8, marginBottom: styleConsts.spacing16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: styleConsts.spacing4 },
});
