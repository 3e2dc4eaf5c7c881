/*
 * Draws the favourite tile of the board: the name of the favourite, or an invitation to add one.
 * It handles no presses itself and only shows its state, through the text, the opacity and the
 * edit frame.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { EditFrame } from './EditFrame';
import { tileStyles } from './tileStyles';

interface Props {
  /** Without one the tile offers to add a favourite. */
  name?: string;
  /**
   * Lifts the opacity from 0.9 to 1; its style stands last in the array and therefore wins.
   */
  active?: boolean;
  editModeEnabled?: boolean;
}

/**
 * Only undefined counts as no name: an empty string would show neither the plus nor the
 * invitation.
 */
export function SwipeFavorite({ name, active, editModeEnabled }: Props) {
  // Shorter phones get no plus icon and no enlarged font, which leaves the height to the two lines
  // of text.
  const isLow = deviceDimensions().isShorterDevice;
  return (
    <View style={[tileStyles.tile, styles.tile, active && styles.active]} testID="favoriteBtn">
      {name === undefined && !isLow && <Icons.plus fill={Colors.white} style={iconSizeStyles.normal} />}
      <Text
        variant="labelBold"
        color={Colors.white}
        align="center"
        lineHeight={16}
        numberOfLines={2}
        maxFontSizeMultiplier={isLow ? 1 : 1.25}
        style={styles.name}
      >
        {name ?? i18n.map.swipePlanner.addFavorite}
      </Text>
      {editModeEnabled && <EditFrame />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { backgroundColor: Colors.squidInk, opacity: 0.9 },
  active: { opacity: 1 },
  name: { paddingHorizontal: styleConsts.spacing12 },
});
