import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { DeveloperPage } from './DeveloperPage';

export function DeveloperMenuTestScreens() {
  const menu = useAppNavigator().menu.developerMenu;
  const rows = [
    { label: 'Buttons overview', iconLeft: Icons.plusCircle, onPress: () => menu.navigateToTestButtons() },
    { label: 'Icons overview', iconLeft: Icons.image, onPress: () => menu.navigateToTestIcons() },
    { label: 'Typography overview', iconLeft: Icons.pencil, onPress: () => menu.navigateToTestTypography() },
    { label: 'Markdown test', iconLeft: Icons.dots, onPress: () => menu.navigateToTestMarkdown() },
    { label: 'Bottomsheet test', iconLeft: Icons.transfer, onPress: () => menu.navigateToTestBottomSheet() },
    { label: 'Vibe test', iconLeft: Icons.bell, onPress: () => menu.navigateToTestVoveVuda() },
    { label: 'Query cache test', iconLeft: Icons.gear, onPress: () => menu.navigateToTestQueryCache() },
    { label: 'Barcode tickets test', iconLeft: Icons.barcodeTicket, onPress: () => menu.navigateToTestBarcode() },
    {
      label: 'Tiled map markers test',
      iconLeft: Icons.mapWithMarker,
      onPress: () => menu.navigateToTestTiledMarkers(),
    },
  ];
  return (
    <DeveloperPage heading="Test screens">
      {rows.map((row) => (
        <MenuButton key={row.label} {...row} />
      ))}
    </DeveloperPage>
  );
}
