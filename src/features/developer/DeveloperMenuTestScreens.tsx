import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';

export function DeveloperMenuTestScreens() {
  const { developerMenu } = useAppNavigator().menu;
  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <Text variant="heading3" style={menuStyles.heading}>
        Test screens
      </Text>
      <MenuButtonGroup>
        <MenuButton
          label="Buttons overview"
          iconLeft={Icons.plusCircle}
          onPress={() => developerMenu.navigateToTestButtons()}
        />
        <MenuButton label="Icons overview" iconLeft={Icons.image} onPress={() => developerMenu.navigateToTestIcons()} />
        <MenuButton
          label="Typography overview"
          iconLeft={Icons.pencil}
          onPress={() => developerMenu.navigateToTestTypography()}
        />
        <MenuButton
          label="Markdown test"
          iconLeft={Icons.dots}
          onPress={() => developerMenu.navigateToTestMarkdown()}
        />
        <MenuButton
          label="Bottomsheet test"
          iconLeft={Icons.transfer}
          onPress={() => developerMenu.navigateToTestBottomSheet()}
        />
        <MenuButton label="Map test" iconLeft={Icons.map} onPress={() => developerMenu.navigateToTestMap()} />
      </MenuButtonGroup>
    </ScrollViewScreen>
  );
}
