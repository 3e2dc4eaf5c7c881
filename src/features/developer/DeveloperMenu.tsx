import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { i18n } from '@/localisation/v2/i18n';

export function DeveloperMenu() {
  const menu = useAppNavigator().menu.developerMenu;
  return (
    <MenuButtonGroup heading={i18n.menu.developer.title}>
      <MenuButton label="Debug info" iconLeft={Icons.info} onPress={() => menu.navigateToDebugInfo()} />
      <MenuButton label="Test screens" iconLeft={Icons.menu} onPress={() => menu.navigateToTestScreens()} />
      <MenuButton
        label="Notifications"
        iconLeft={Icons.bell}
        onPress={() => menu.navigateToTestNotificationsScreen()}
      />
      <MenuButton label="Clear data" iconLeft={Icons.trashcan} onPress={() => menu.navigateToClearData()} />
      <MenuButton label="Other" iconLeft={Icons.plus} onPress={() => menu.navigateToTestOther()} />
    </MenuButtonGroup>
  );
}
