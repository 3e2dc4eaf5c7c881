import { useEffect, useState } from 'react';
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';

/** A phone takes a few seconds to find itself; after these it may never do so. */
const patienceMillis = 10_000;

/** Stands where the traveller's position is needed, until it is known. */
export function NoLocationLumoraCard() {
  const navigator = useAppNavigator();
  const isLooking = useLocation().geoLocation.status === 'pending';
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), patienceMillis);
    return () => clearTimeout(timer);
  }, []);

  if (isLooking && isPatient) return <Spinner style={spinnerStyles.screenSpinner} />;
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
