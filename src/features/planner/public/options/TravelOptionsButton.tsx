import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { i18n } from '@/localisation/v2/i18n';

/** Opens the options of the planner tab, also from another tab. */
export function TravelOptionsButton() {
  const { planner } = useAppNavigator();
  return (
    <TextButton
      testID="show-travel-options"
      variant="secondary"
      text={i18n.planner.openPlanJourneyOptionsButton.text}
      onPress={() => planner.showTravelOptionsModal()}
    />
  );
}
