import { StyleSheet, View } from 'react-native';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { BesideWalkingDistance } from '@/design-system/map/nearby/BesideWalkingDistance';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { i18n } from '@/localisation/v2/i18n';
import { mapSheetStyles } from '../../mapSheets';
import type { MapPoi } from '../../public/pois/MapPoi';
import { ServicePointIcon } from '../ServicePointIcon';
import { servicePointTitle } from '../servicePointLook';
import { useMapContext } from '../state/MapContext';
import { isServicePoint } from '../state/MapItem';
import { DetailSheet } from './DetailSheet';

const testID = 'servicepoint-details-bottom-sheet';

export function ServicePointDetailsBottomSheet() {
  const { selectedServicePoint: point } = useMapContext();
  return (
    <DetailSheet
      isOfKind={isServicePoint}
      header={point && <ServicePointHeader servicePoint={point} />}
      testID={testID}
    >
      {point && <ServicePointDetails servicePoint={point} />}
    </DetailSheet>
  );
}

function ServicePointHeader({ servicePoint }: { servicePoint: MapPoi }) {
  return (
    <View style={styles.header} testID={`${testID}-header`}>
      <ServicePointIcon servicePoint={servicePoint} testID={`${testID}-header-icon-container`} />
      <BesideWalkingDistance coordinate={servicePoint.location}>
        <Text variant="heading5" accessibilityRole="header">
          {servicePointTitle(servicePoint)}
        </Text>
      </BesideWalkingDistance>
    </View>
  );
}

function ServicePointDetails({ servicePoint }: { servicePoint: MapPoi }) {
  const { name, address1, address2, location } = servicePoint;
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const { geoLocation } = useLocation();

  function planJourney() {
    const displayName = name ?? servicePointTitle(servicePoint);
    planner.setLocationTo(new PlanJourneyLocation({ displayName, coordinate: location }));
    if (isAcquiredGeoLocation(geoLocation)) planner.setLocationFrom(PlanJourneyLocation.CurrentLocation);
    planner.setTime(JourneyDateTime.Now);
    navigator.navigateToPlanner();
  }

  return (
    <View style={mapSheetStyles.body} testID={`${testID}-content`}>
      <View style={styles.address}>
        {!!name && <Text variant="labelBold">{name}</Text>}
        {!!address1 && <Text variant="label">{address1}</Text>}
        {!!address2 && <Text variant="label">{address2}</Text>}
      </View>
      <TextButton
        variant="primary"
        size="small"
        iconLeft={Icons.travelRoute}
        text={i18n.map.servicePointDetails.planJourney}
        onPress={planJourney}
        testID={`${testID}-button`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  // In line with the title.
  address: { marginLeft: 60, marginBottom: styleConsts.spacing8 },
});
