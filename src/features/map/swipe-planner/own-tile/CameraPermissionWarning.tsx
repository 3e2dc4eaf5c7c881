/*
 * Warns that the camera is blocked and leads to the app's settings.
 */
import { WarningCard } from '@/design-system/cards/WarningCard';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { openAppSettings } from '@/platform/app-settings/openAppSettings';

export function CameraPermissionWarning() {
  // The sentence comes in three parts so that its middle can look like a link; the press is
  // handled by the whole card, not by that part.
  const { start, appSettings, end } = i18n.swipePlanner.picker.ownTile.camera.permission.warning;
  return (
    <Pressable onPress={() => openAppSettings()}>
      <WarningCard
        text={
          <Text variant="label" style={flexStyles.shrink1}>
            {start}
            <Text variant="link">{appSettings}</Text>
            {end}
          </Text>
        }
      />
    </Pressable>
  );
}
