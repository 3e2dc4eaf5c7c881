/*
 * Draws the texts on a small ticket: the name, a description under it and the price, each with its
 * own way to stay within the space.
 */
import { toEuro } from '@/app/formatting/money';
import { Text } from '@/design-system/typography/Text';
import { widthForText } from './widthForText';

export function SmallTicketBodyName({ name }: { name: string }) {
  // So "Groepsdagticket" stays whole on every phone.
  const isNarrow = widthForText() < 400;
  // A window of 430 at font scale 1.3 counts as about 331 wide and gets the smaller text; at scale
  // 1 it gets the heading.
  return (
    <Text
      variant={isNarrow ? 'paragraphBold' : 'heading5'}
      lineHeight={isNarrow ? 18 : undefined}
      maxFontSizeMultiplier={1.3}
    >
      {name}
    </Text>
  );
}

/**
 * A description equal to the name is left out, or the same words would stand twice.
 */
export function SmallTicketBodyNameDescription({ name, description }: { name: string; description: string }) {
  return (
    <>
      <SmallTicketBodyName name={name} />
      {description !== name && <Text variant="caption">{description}</Text>}
    </>
  );
}

export function SmallTicketRightPrice({ priceEuroCents }: { priceEuroCents: number }) {
  return (
    <Text variant="heading5" maxFontSizeMultiplier={1.2} numberOfLines={1} adjustsFontSizeToFit>
      {toEuro(priceEuroCents, true)}
    </Text>
  );
}
