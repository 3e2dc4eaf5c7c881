import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignText, type PreRedesignTextProps } from '@/design-system/typography/PreRedesignText';
import { Text } from '@/design-system/typography/Text';
import type { TextVariant } from '@/design-system/typography/textVariantStyles';

const variants: [TextVariant, string][] = [
  ['heading1', 'Heading 1'],
  ['heading2', 'Heading 2'],
  ['heading3', 'Heading 3'],
  ['heading4', 'Heading 4'],
  ['heading5', 'Heading 5'],
  ['paragraph', 'Paragraph'],
  ['paragraphBold', 'Paragraph bold'],
  ['label', 'Label'],
  ['labelBold', 'Label bold'],
  ['caption', 'Caption'],
  ['captionBold', 'Caption bold'],
  ['callToAction', 'Call to action'],
  ['callToActionSmall', 'Call to action small'],
  ['link', 'Link'],
  ['breadcrumb', 'Breadcrumb'],
];

export function AllTextVariants({ align }: { align: 'left' | 'center' }) {
  return (
    <View>
      {variants.map(([variant, label]) => (
        <Text key={variant} variant={variant} align={align} style={styles.framed}>
          {label}
        </Text>
      ))}
    </View>
  );
}

export function ColoredHeadings() {
  return (
    <View>
      <Text variant="heading2">Custom color:</Text>
      <Text variant="paragraphBold" color={Colors.bloodOrange} style={styles.framed}>
        Paragraph bold
      </Text>
      <Text variant="heading5" color={Colors.bloodOrange} style={styles.framed}>
        Heading 5
      </Text>
      <Text variant="link" color={Colors.bloodOrange} style={styles.framed}>
        Link
      </Text>
    </View>
  );
}

const oldSizes: [PreRedesignTextProps['size'], string][] = [
  ['headline1', 'Heading 1'],
  ['headline2', 'Heading 2'],
  ['headline3', 'Heading 3'],
  ['semiBiggerBold', 'Semi bigger bold'],
  ['bold', 'Bold'],
  ['regular', 'Regular'],
  ['small', 'Small'],
];

export function AllTextVariantsOld() {
  return oldSizes.map(([size, label]) => (
    <PreRedesignText key={size} size={size} align="left" style={styles.framed}>
      {label}
    </PreRedesignText>
  ));
}

const styles = StyleSheet.create({
  framed: { borderWidth: 1 },
});
