/*
 * Draws one web shop as a card with its logo, name, description and a button. It keeps no state:
 * the texts come from its parent, except the line above the name, and only the button reports a
 * press, not the card around it.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  /**
   * Written with a capital because JSX takes a lower-case tag for a built-in element instead of a
   * component.
   */
  Logo: IconComponent;
  name: string;
  description: string;
  buttonText: string;
  onSelect: () => void;
}

export function ShopCard({ Logo, name, description, buttonText, onSelect }: Props) {
  return (
    <Card backgroundColor={Colors.heavenBlue} padding={styleConsts.spacing12} style={flexStyles.gap12}>
      <View style={styles.heading}>
        <Logo fill={Colors.ovChipPink} style={styles.logo} />
        <View style={flexStyles.flex1}>
          <Text variant="labelBold">{i18n.shop.flex.shopCardTitle}</Text>
          <Text variant="heading3" maxFontSizeMultiplier={1.1}>
            {name}
          </Text>
        </View>
      </View>
      <Text variant="label">{description}</Text>
      <TextButton variant="secondary" text={buttonText} onPress={onSelect} />
    </Card>
  );
}

/**
 * The logo keeps its fixed size, and the texts beside it take the width that is left.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing16 },
  logo: { width: 70, height: 70 },
});
