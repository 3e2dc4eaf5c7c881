import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { i18n } from '@/localisation/v2/i18n';

export function NoLocationLumoraCard() {
  const navigator = useAppNavigator();
  return (
    <LumoraCard type="oeps" message={i18n.errorMessage.noGeoLocation.message} testID="no-location-lumora-card">
      <LumoraButton
        variant="primary"
        text={i18n.generalButton.openLocationSettings.text}
        onPress={() => navigator.showLocationRequiredPrompt()}
        testID="location-settings-button"
      />
    </LumoraCard>
  );
}
