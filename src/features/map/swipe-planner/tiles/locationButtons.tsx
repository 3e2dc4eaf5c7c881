/*
 * Draws the two location buttons of the board, the user's own position and another place. They
 * share the tile base, the button style and Label. Only the first depends on the location
 * provider, whose status sets its colour and swaps the label for a spinner. Presses are left to
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useLocation } from '@/app/location/LocationProvider';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { tileStyles } from './tileStyles';

export function MyLocationButton({ active }: { active: boolean }) {
  const { status } = useLocation().geoLocation;
  // Any status but 'acquired' gives grey, 'pending' included. This colour follows the button style
  // in the array and so replaces its white.
  const backgroundColor = status === 'acquired' ? Colors.pacificBlue : Colors.dolphinGrey;
  return (
    <View
      style={[tileStyles.tile, styles.button, { backgroundColor }, active && styles.active]}
      testID="LocationButton"
    >
      {status === 'pending' ? (
        <Spinner color={Colors.white} />
      ) : (
        <Label icon={Icons.locationArrow} text={i18n.map.swipePlanner.myLocation} color={Colors.white} />
      )}
    </View>
  );
}

export function OtherLocationButton({ active }: { active: boolean }) {
  return (
    <View style={[tileStyles.tile, styles.button, active && styles.active]}>
      <Label icon={Icons.otherLocation} text={i18n.map.swipePlanner.otherLocation} color={Colors.deepOcean} />
    </View>
  );
}

/**
 * Returns a fragment, so icon and text become direct children of the button and take its row
 * direction and gap. The prop is renamed to Icon because JSX reads a lowercase tag as a built-in
 * element.
 */
function Label({ icon: Icon, text, color }: { icon: IconComponent; text: string; color: string }) {
  return (
    <>
      <Icon fill={color} style={iconSizeStyles.normal} />
      <Text variant="paragraphBold" color={color} maxFontSizeMultiplier={1.5}>
        {text}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', gap: styleConsts.spacing4, backgroundColor: Colors.white, opacity: 0.8 },
  active: { opacity: 1 },
});
