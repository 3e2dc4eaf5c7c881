/*
 * Lays out a pressable banner: an icon, a title with an optional description, and whatever the
 * caller adds. The press, the disabled state and the test id go straight to the pressable, while
 * colours and spacing are fixed here, which keeps the offers alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import type { PressableProps } from '@/design-system/pressable/Pressable';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props extends Pick<PressableProps, 'onPress' | 'disabled' | 'testID'> {
  icon: IconComponent;
  title: string;
  /**
   * When absent or empty it takes no line, and the title stands alone.
   */
  description?: string;
  /**
   * The caller colours these itself: the banner gives white only to its own icon and texts.
   */
  children: ReactNode;
}

/** An offer that goes with a journey or a stop. Its children stand at the right. */
export function OfferBanner({ icon: Icon, title, description, children, ...pressable }: Props) {
  // The middle column takes the width that is left over, which keeps the children at the edge
  // however short the title is.
  return (
    <PressableWithOnPressedStyle {...pressable} onPressedColor={Colors.deepOcean} style={styles.banner}>
      <Icon fill={Colors.white} style={iconSizeStyles.extraLarge} />
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" color={Colors.white}>
          {title}
        </Text>
        {description ? (
          <Text variant="label" color={Colors.white}>
            {description}
          </Text>
        ) : null}
      </View>
      {children}
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.brandBlue,
  },
});
