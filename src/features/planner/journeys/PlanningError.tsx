import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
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
      <TextButton size="small" variant="outline" text={errors.tryAgain} onPress={onTryAgain} style={styles.button} />
    </LumoraCard>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: styleConsts.spacing12 },
});
