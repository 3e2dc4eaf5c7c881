/*
 * Shows the account's menu as a heading above a group of rows. The rows only navigate, through the
 * account part of the app's navigator, except for the logout row, which is a component of its own
 * because it has a pending state and a failure to show. The menu waits for no account data, so it
 * can be drawn at once.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { LogoutMenuButton } from './LogoutMenuButton';

export function MijnVelunoMenuScreen() {
  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <MijnVelunoMenu />
    </ScrollViewScreen>
  );
}

function MijnVelunoMenu() {
  // A hook may run only while rendering, so the navigator is taken here once and the press
  // handlers below close over it.
  const account = useAppNavigator().menu.mijnVeluno;
  const texts = i18n.menu.mijnVeluno;

  // The fragment adds no view, so the heading and the group lie directly in the scroll view's
  // container.
  return (
    <>
      <Text variant="heading3" accessibilityRole="header" style={menuStyles.heading}>
        {texts.heading.text}
      </Text>
      <MenuButtonGroup>
        <MenuButton
          label={texts.ovChipCards.text}
          iconLeft={Icons.ovCard}
          onPress={() => account.navigateToOvChipcards()}
        />
        <MenuButton
          label={texts.travelHistory.text}
          iconLeft={Icons.travelHistory}
          onPress={() => account.navigateToTrips()}
        />
        <MenuButton
          label={texts.orders.text}
          iconLeft={Icons.shoppingCart}
          onPress={() => account.navigateToOrdersWebView()}
        />
        <MenuButton label={texts.invoices.text} iconLeft={Icons.coins} onPress={() => account.navigateToInvoices()} />
        <MenuButton
          label={texts.travelCostNotifications.text}
          iconLeft={Icons.bell}
          onPress={() => account.navigateToTravelCostNotifications()}
        />
        <MenuButton
          label={texts.personalInformation.text}
          iconLeft={Icons.user}
          onPress={() => account.navigateToPersonalInformation()}
        />
        <LogoutMenuButton />
      </MenuButtonGroup>
    </>
  );
}
