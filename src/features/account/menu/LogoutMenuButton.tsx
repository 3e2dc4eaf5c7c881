/*
 * Offers logging out as a row of the menu, with a red banner below it when that fails. Both follow
 * the state of one session change: the row shows that it is loading while the logout is pending,
 * and the banner stays after a failure until the next attempt starts, which resets the error.
 */
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { useSessionChange } from '../loginState';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { ErrorText } from '../views/ErrorText';

export function LogoutMenuButton() {
  const service = useService(MijnVelunoService);
  // No onError is given, because the failure is shown through isError. The 'logout' key is shared
  // with the deletion of the account, so start does nothing while either of them is running.
  const logout = useSessionChange('logout', () => service.logout());
  const { text, errors } = i18n.menu.mijnVeluno.logout;

  return (
    <>
      <MenuButton label={text} iconLeft={Icons.logout} isLoading={logout.isPending} onPress={logout.start} />
      {logout.isError && (
        <View style={styles.banner}>
          <BoxCenteredIcon icon={Icons.warningTriangle} fill={Colors.white} style={iconSizeStyles.extraLarge} />
          <ErrorText color={Colors.white} style={flexStyles.shrink1}>
            {errors.unknown}
          </ErrorText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing16,
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing12,
    backgroundColor: Colors.warningRed,
  },
});
