import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { boxShadow } from '@/design-system/style/boxShadow';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { i18n } from '@/localisation/v2/i18n';

export type FollowButtonPosition = 'bottomRight' | 'topLeftBelowSearchBar';

interface FollowButtonProps {
  position: FollowButtonPosition;
  /** How far from the map's lower edge it stands at the bottom right: clear of a sheet that lies there. */
  bottom?: number;
  onPress(): void;
}

export function FollowButton({ position, bottom = 20, onPress }: FollowButtonProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, position === 'bottomRight' ? { right: 20, bottom } : { left: 0, top: top + 65 }]}>
      <Pressable
        accessibilityLabel={i18n.map.followButton.accessibilityLabel}
        hitSlop={8}
        onPress={onPress}
        style={styles.button}
        testID="follow-button-pressable"
      >
        <BoxCenteredIcon icon={Icons.locationArrow} style={iconSizeStyles.normal} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', height: 40, flexDirection: 'row', alignItems: 'center' },
  button: {
    width: 32,
    height: 32,
    marginLeft: 12,
    paddingTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.white,
    ...boxShadow(5),
  },
});
