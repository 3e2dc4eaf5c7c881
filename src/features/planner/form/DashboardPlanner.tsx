import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { usePlanner } from '../planning/PlannerContext';
import { PlannerDateTimePicker } from './PlannerDateTimePicker';
import { PlannerRoutePicker } from './PlannerRoutePicker';

export function DashboardPlanner() {
  const { isValidJourney } = usePlanner();
  const navigator = useAppNavigator();
  const [showWarning, setShowWarning] = useState(false);

  function plan() {
    setShowWarning(!isValidJourney);
    if (isValidJourney) navigator.navigateToPlanner();
  }

  return (
    <BrandGradientView style={styles.form}>
      <PlannerRoutePicker />
      {showWarning && !isValidJourney && (
        <WarningCard text={i18n.planner.routePickerLocation.warning} style={styles.warning} />
      )}
      <PlannerDateTimePicker style={styles.time} />
      <TextButton variant="primary" text={i18n.planner.planJourneyButton.text} onPress={plan} testID="plan-journey" />
    </BrandGradientView>
  );
}

const styles = StyleSheet.create({
  form: { gap: styleConsts.spacing12, padding: styleConsts.spacing16 },
  warning: { marginTop: 0 },
  time: { flex: 0 },
});
