import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { i18n } from '@/localisation/v2/i18n';

export function DeveloperMenu() {
  const { developerMenu } = useAppNavigator().menu;
  return (
    <MenuButtonGroup heading={i18n.menu.developer.title}>
      <MenuButton iconLeft={Icons.menu} label="Test screens" onPress={() => developerMenu.navigateToTestScreens()} />
    </MenuButtonGroup>
  );
}
