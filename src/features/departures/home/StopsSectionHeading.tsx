/*
 * Draws a section's title as a header for screen readers, with the space below it included, so
 * sections need no margin of their own.
 */
import { StyleSheet } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

export function StopsSectionHeading({ sectionTitle }: { sectionTitle: string }) {
  return (
    <Text variant="heading4" accessibilityRole="header" style={styles.heading}>
      {sectionTitle}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: styleConsts.heading3Spacing },
});
