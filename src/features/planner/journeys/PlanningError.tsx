import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { getTravelErrorMessageType } from '../public/planning/travelErrors';

/** Tells why there are no journeys; the line below it plans once more. */
export function PlanningError({ error, onTryAgain }: { error: unknown; onTryAgain: () => void }) {
  const { errors } = i18n.planner.journeyList;
  return (
    <LumoraCard
      type="oeps"
      message={errors[getTravelErrorMessageType(error)]}
      style={lumoraStyles.cardWithMargin}
      testID="journey-plan-error"
    >
      <LumoraButton variant="outline" text={errors.tryAgain} onPress={onTryAgain} />
    </LumoraCard>
  );
}
