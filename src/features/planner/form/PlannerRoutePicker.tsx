import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { HorizontalLine, VerticalLine } from '@/design-system/route-line/lines';
import { RouteCircle } from '@/design-system/route-line/RouteCircle';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { usePlanner } from '../planning/PlannerContext';
import { PlannerRoutePickerLocation } from './PlannerRoutePickerLocation';

export function PlannerRoutePicker() {
  const planner = usePlanner();
  const { locationFrom, locationVia, locationTo } = planner;
  const { locationPicker } = useAppNavigator();

  function pick(
    type: 'from' | 'via' | 'to',
    location: PlanJourneyLocation | undefined,
    set: (location: PlanJourneyLocation) => void,
  ) {
    const initialSearchText = location?.isCurrentLocation ? undefined : location?.displayName;
    // A cancelled pick leaves the place as it is.
    locationPicker.pickTravelLocation({ type, enableBanner: true, initialSearchText }).then(set, () => {});
  }

  return (
    <Card style={styles.card}>
      <View style={styles.drawing}>
        <RouteCircle size="small" color={Colors.bloodOrange} />
        <VerticalLine width={2} color={Colors.bloodOrange} />
        {locationVia && <RouteCircle size="small" color={Colors.royalBlue} />}
        <VerticalLine width={2} color={Colors.royalBlue} />
        <RouteCircle size="small" color={Colors.royalBlue} />
      </View>
      <View style={styles.rows}>
        <PlannerRoutePickerLocation
          type="from"
          location={locationFrom}
          onPress={() => pick('from', locationFrom, planner.setLocationFrom)}
        />
        {locationVia && (
          <>
            <Divider />
            <View style={styles.via}>
              <View style={styles.rows}>
                <PlannerRoutePickerLocation
                  type="via"
                  location={locationVia}
                  onPress={() => pick('via', locationVia, planner.setLocationVia)}
                />
              </View>
              <Pressable
                onPress={() => planner.setLocationVia(undefined)}
                hitSlop={5}
                accessibilityLabel={i18n.planner.options.clearViaLocation.accessibilityLabel}
                style={styles.removeVia}
                testID="remove-via"
              >
                <Icons.cross fill={Colors.whaleGrey} style={iconSizeStyles.normal} />
              </Pressable>
            </View>
          </>
        )}
        <Divider />
        <PlannerRoutePickerLocation
          type="to"
          location={locationTo}
          onPress={() => pick('to', locationTo, planner.setLocationTo)}
        />
      </View>
      <IconButton
        icon={Icons.switch}
        variant="secondary"
        size="small"
        accessibilityLabel={i18n.planner.swapDirectionsButton.accessibilityLabel}
        onPress={planner.swapToAndFrom}
        testID="swap-button"
      />
    </Card>
  );
}

function Divider() {
  return (
    <View>
      <HorizontalLine color={Colors.heavenBlue} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, padding: styleConsts.spacing12 },
  drawing: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: 18 },
  rows: { flex: 1 },
  via: { flexDirection: 'row', alignItems: 'center' },
  removeVia: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
