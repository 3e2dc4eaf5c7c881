/*
 * Draws the top row of a stop's card: a stop icon, and beside it the stop's name above its town.
 * Both texts sit inside a component that gets the stop's coordinate. The row holds no state and
 * handles no press, so whoever places it supplies the touch area.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { BesideWalkingDistance } from '@/design-system/map/nearby/BesideWalkingDistance';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { StopControllerProps } from './StopControllerProps';

/**
 * The stop code is left out because the header neither fetches nor navigates.
 */
interface Props extends Omit<StopControllerProps, 'stopCode'> {
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/**
 * Both style props come last in their arrays, so a caller's values win over the defaults, such as
 * the large icon size.
 */
export function StopCardHeader({ stopName, stopTown, stopCoordinate, style, iconStyle }: Props) {
  return (
    <View style={[styles.header, style]}>
      <Icons.stop fill={Colors.squidInk} style={[iconSizeStyles.large, iconStyle]} />
      <BesideWalkingDistance coordinate={stopCoordinate}>
        <Text
          variant="paragraphBold"
          lineHeight={styleConsts.lineHeight20}
          numberOfLines={3}
          // So the longest street names stay whole on the smallest phones.
          maxFontSizeMultiplier={1.4}
        >
          {stopName}
        </Text>
        <Text variant="label" numberOfLines={1}>
          {stopTown}
        </Text>
      </BesideWalkingDistance>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: styleConsts.spacing8 },
});
