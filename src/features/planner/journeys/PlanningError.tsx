import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { getTravelErrorMessageType } from '../public/planning/travelErrors';

/** The other failures are answers: the same question has the same one. */
const mayPass = new Set<string>(['CurrentLocationUnavailable', 'default', 'NetworkError', 'Unknown']);

/** Tells why there are no journeys. */
export function PlanningError({ error, onTryAgain }: { error: unknown; onTryAgain: () => void }) {
  const { errors } = i18n.planner.journeyList;
  const type = getTravelErrorMessageType(error);
  return (
    <LumoraCard type="oeps" message={errors[type]} style={lumoraStyles.cardWithMargin} testID="journey-plan-error">
      {mayPass.has(type) && <LumoraButton variant="outline" text={errors.tryAgain} onPress={onTryAgain} />}
    </LumoraCard>
  );
}
