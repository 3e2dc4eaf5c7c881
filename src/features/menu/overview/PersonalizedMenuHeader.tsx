/*
 * Greets the user by first name above the menu, with words that fit the part of the day. The name
 * comes from the account store, and the header appears or goes as that name does.
 */
import { View } from 'react-native';
import { getDayPart } from '@/app/formatting/dayParts';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { Text } from '@/design-system/typography/Text';
import { mijnVelunoStore } from '@/features/account/public/session/mijnVelunoStore';
import { i18n } from '@/localisation/v2/i18n';

export function PersonalizedMenuHeader() {
  const now = useCurrentTime({ hours: 1 });
  const firstName = useAppSelector(useService(mijnVelunoStore).selectors.userFirstName);
  // A missing or empty name draws nothing at all, not a greeting without a name. This stands after
  // the hooks, which must run on every render.
  if (!firstName) return null;
  return (
    <View testID="personalized-menu-header" style={[menuStyles.personalHeader, menuStyles.heading]}>
      <Text>{i18n.menu.greeting[getDayPart(now)]}</Text>
      <Text variant="heading3">{firstName}</Text>
    </View>
  );
}
