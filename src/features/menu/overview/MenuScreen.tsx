/*
 * Puts the menu on a scrolling page, with the content style that menu pages share and the safe
 * inset switched on.
 */
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { MoreMenu } from './MoreMenu';

export function MenuScreen() {
  return (
    <ScrollViewScreen useSafeInset contentContainerStyle={menuStyles.contentContainer}>
      <MoreMenu />
    </ScrollViewScreen>
  );
}
