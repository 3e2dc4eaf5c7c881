/*
 * Lists the stops of a route as rows, folds away the earliest ones before the traveller's stop,
 * and marks the row where the vehicle is. Selected and vehicle index are worked out for the whole
 * list and then compared with each row's index. Scores are fetched with one query for all quays of
 * the trip, and each row picks its own from that result by quay code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { notEmpty } from '@/app/lists/lists';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { useIsStopwiseEnabled } from '../../public/stopwise/profile/stopwiseSettings';
import { useQuaysQuery } from '../../public/stopwise/quays/quayQueries';
import { findSelectedIndex, findVehicleIndex, type LineRouteStop } from '../LineRouteStop';
import { canFold, getStopIndexProps } from '../stopIndexProps';
import { DepartureRouteStopRow } from './DepartureRouteStopRow';
import { StopwiseScoreView } from './StopwiseScoreView';

export interface DepartureRouteStopsProps {
  stops: LineRouteStop[];
  transportType: TransportType;
  selectedStopClusterCode?: string;
  /**
   * Receives the cluster code, not the stop id; rows without such a code cannot be pressed.
   */
  onStopPress(clusterCode: string): void;
}

export function DepartureRouteStops({
  stops,
  transportType,
  selectedStopClusterCode,
  onStopPress,
}: DepartureRouteStopsProps) {
  const navigator = useAppNavigator();
  // Only ever set to true, so once unfolded the list stays so until this component is mounted
  // anew, also when fresh trip data comes in.
  const [wantsAllStops, setWantsAllStops] = useState(false);
  const isStopwiseEnabled = useIsStopwiseEnabled();
  const isFocused = useIsScreenInFront();
  // Stops without a quay code are dropped from the request, but their rows still appear.
  const quayCodes = stops.map(({ quayCode }) => quayCode).filter(notEmpty);
  // The query is enabled only while the feature is on and this screen is in front, so a route left
  // behind in the navigation stack does not ask for scores.
  const quays = useQuaysQuery({ quayCodes }, { enabled: isStopwiseEnabled && isFocused });
  const vehicleIndex = findVehicleIndex(stops, useCurrentTime({ seconds: 15 }));
  const selectedIndex = findSelectedIndex(stops, selectedStopClusterCode);
  // Derived at each render instead of stored, so it follows the selected stop. Once the traveller
  // has asked for all stops, that wish outweighs it.
  const isFolded = !wantsAllStops && canFold(selectedIndex);

  return (
    <View>
      {isFolded && <ShowAllPreviousStopsPressable onPress={() => setWantsAllStops(true)} />}
      {stops.map((stop, index) => {
        // The place is computed with the full length, hidden stops included. Filtering the list
        // beforehand would shift the indexes and put the vehicle and the selection at the wrong
        // rows.
        const place = getStopIndexProps(index, { length: stops.length, selectedIndex, isFolded });
        // If the vehicle is at a hidden stop, no visible row shows it until the list is unfolded.
        if (place.isHidden) return null;
        // As constants these keep their narrowed type inside the press handler, so onStopPress
        // gets a real code after the check below.
        const { clusterCode, quayCode } = stop;
        return (
          <DepartureRouteStopRow
            key={index}
            stop={stop}
            stopIndexProps={place}
            vehicle={index === vehicleIndex ? transportType : undefined}
            onPress={clusterCode ? () => onStopPress(clusterCode) : undefined}
          >
            {isStopwiseEnabled && (
              <StopwiseScoreView
                quaysResult={quays}
                quayCode={quayCode}
                accessibilityLabel={i18n.stopwise.quayAccessibility.scoreIcon.accessibilityLabel}
                onPress={(quay) => navigator.showAccessibilityModal(quay)}
              />
            )}
          </DepartureRouteStopRow>
        );
      })}
    </View>
  );
}

/**
 * The parent draws it only while the list is folded, so pressing it also makes it disappear. The
 * hitSlop widens the touch area of a pill that has little padding.
 */
function ShowAllPreviousStopsPressable({ onPress }: { onPress(): void }) {
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.royalBlue}
      hitSlop={styleConsts.spacing8}
      style={styles.pill}
      testID="show-all-button"
    >
      <Text variant="labelBold" color={Colors.white} align="center">
        {i18n.departures.departureRoute.showPreviousStopsPressable.text}
      </Text>
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    margin: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing12,
    paddingVertical: styleConsts.spacing4,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.squidInk,
  },
});
