import { Card } from '@/design-system/cards/Card';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

/** Says around which place a list or map looks. */
export function NearbyLocation({ displayName }: { displayName?: string }) {
  const { nearby, currentLocation } = i18n.map.tabs;
  return (
    <Card>
      <Text variant="label">
        {nearby} <Text variant="labelBold">{displayName ?? currentLocation}</Text>
      </Text>
    </Card>
  );
}
