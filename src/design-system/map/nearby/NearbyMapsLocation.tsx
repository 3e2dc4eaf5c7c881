import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { BesideWalkingDistance } from './BesideWalkingDistance';

interface NearbyMapsLocationProps {
  title: string;
  subTitle?: string;
  coordinate: Coordinate;
  onPress?: () => void;
  /** With neither an icon nor a view of the caller's own, the icon's room stays empty. */
  Icon?: IconComponent;
  customIconView?: ReactNode;
  testID?: string;
}

/** A row of a list beside a map: what stands there, and how far the walk is. */
export function NearbyMapsLocation(props: NearbyMapsLocationProps) {
  const { title, subTitle, coordinate, onPress, Icon, customIconView, testID } = props;
  return (
    <PressableWithOnPressedStyle onPress={onPress} onPressedColor={Colors.clearBlue} style={styles.row} testID={testID}>
      {Icon ? (
        <BoxCenteredIcon icon={Icon} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />
      ) : (
        (customIconView ?? <View style={iconSizeStyles.extraLarge} />)
      )}
      <BesideWalkingDistance coordinate={coordinate}>
        <Text variant="labelBold">{title}</Text>
        {!!subTitle && <Text variant="label">{subTitle}</Text>}
      </BesideWalkingDistance>
      {onPress && <Icons.chevronRight style={iconSizeStyles.small} testID="menu-button-icon-right" />}
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    minHeight: 56,
    padding: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
  },
});
