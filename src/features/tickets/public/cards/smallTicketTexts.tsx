import { toEuro } from '@/app/formatting/money';
import { Text } from '@/design-system/typography/Text';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

export function SmallTicketBodyName({ name }: { name: string }) {
  const { isNarrowDevice } = deviceDimensions();
  return (
    <Text variant={isNarrowDevice ? 'paragraphBold' : 'heading5'} lineHeight={isNarrowDevice ? 18 : undefined}>
      {name}
    </Text>
  );
}

export function SmallTicketBodyNameDescription({ name, description }: { name: string; description: string }) {
  return (
    <>
      <SmallTicketBodyName name={name} />
      <Text variant="caption">{description}</Text>
    </>
  );
}

export function SmallTicketRightPrice({ priceEuroCents }: { priceEuroCents: number }) {
  return (
    <Text variant="heading5" maxFontSizeMultiplier={1.3}>
      {toEuro(priceEuroCents, true)}
    </Text>
  );
}
