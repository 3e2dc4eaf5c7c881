/*
 * Tells the traveller that the line has no trip in the chosen direction and offers a button to
 * swap it. The direction itself lives with the caller, which has to change it in onSwapDirection.
 */
import type { LineRouteOptions } from '@/app/navigation/lineOptions';
import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { getLineTitle } from '../public/next-departures/getLineTitle';

/** A night bus may leave the city and not come back. */
export function NoTripThisWay({ line, onSwapDirection }: { line: LineRouteOptions; onSwapDirection(): void }) {
  // The wording of the swap button's accessibility label doubles as the visible text here, since
  // this button has room for words.
  const { noTripInDirection, swapDirectionsButton } = i18n.departures;
  return (
    <LumoraCard
      type="tip"
      message={formatString(noTripInDirection, { line: getLineTitle(line) })}
      style={lumoraStyles.cardWithMargin}
      testID="no-trip-this-way"
    >
      <LumoraButton variant="outline" text={swapDirectionsButton.accessibilityLabel} onPress={onSwapDirection} />
    </LumoraCard>
  );
}
