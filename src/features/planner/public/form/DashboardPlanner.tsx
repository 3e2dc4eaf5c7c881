import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { useWhenActive } from '@/design-system/hooks/useWhenActive';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { OpenDisruptionsPressable } from '@/features/disruptions/public/OpenDisruptionsPressable';
import { i18n } from '@/localisation/v2/i18n';
import { TravelOptionsButton } from '../options/TravelOptionsButton';
import { type PlannerContextValue, usePlanner } from '../planning/PlannerContext';
import { PlannerDateTimePicker } from './PlannerDateTimePicker';
import { PlannerRoutePicker } from './PlannerRoutePicker';

export function DashboardPlanner() {
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const { status } = useLocation().geoLocation;
  const [showWarning, setShowWarning] = useState(false);
  useWhenActive(planner.renewTime);

  function plan() {
    setShowWarning(!planner.isValidJourney);
    if (planner.isValidJourney) navigator.navigateToPlanner();
  }

  return (
    <BrandGradientView style={styles.ground}>
      <View style={styles.form}>
        <PlannerRoutePicker />
        {status === 'declined' && needsPosition(planner) && (
          <WarningCard
            isAnnounced
            text={i18n.planner.journeyList.errors.CurrentLocationUnavailable}
            style={styles.warning}
          />
        )}
        {showWarning && !planner.isValidJourney && (
          <WarningCard isAnnounced text={i18n.planner.routePickerLocation.warning} style={styles.warning} />
        )}
        <View style={[flexStyles.row, flexStyles.gap12]}>
          <PlannerDateTimePicker />
          <TravelOptionsButton />
        </View>
        <TextButton variant="primary" text={i18n.planner.planJourneyButton.text} onPress={plan} testID="plan-journey" />
        <OpenDisruptionsPressable />
      </View>
    </BrandGradientView>
  );
}

/** The position can be lost after the traveller has chosen it. */
function needsPosition({ locationFrom, locationVia, locationTo }: PlannerContextValue): boolean {
  return [locationFrom, locationVia, locationTo].some((location) => location?.isCurrentLocation);
}

const styles = StyleSheet.create({
  ground: {
    padding: styleConsts.spacing16,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    overflow: 'hidden',
  },
  form: { gap: styleConsts.spacing12 },
  warning: { marginTop: 0 },
});
