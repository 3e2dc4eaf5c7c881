/*
 * Lists places near a stop with their distance, each with a button that opens walking directions
 * from the stop. The outer component runs the query and the inner one draws its result, with texts
 * of its own for a failure and for finding nothing. The stop's coordinate is used twice: to search
 * around and as the start of the route.
 */
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { QueryView } from '@/design-system/query-view/QueryView';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { getDirectionUrl } from '@/features/journey-details/public/getDirectionUrl';
import { useNearbyStopLocationsQuery } from '@/features/planner/public/places/placeQueries';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { IconCard } from '../IconCard';

export function NearbyLocationsTab({ stopCoordinate }: { stopCoordinate: Coordinate }) {
  // Runs when the tab is mounted, which the stop's view does only while Nearby is the active tab.
  const locations = useNearbyStopLocationsQuery(stopCoordinate);
  return (
    <View testID="nearby-locations-tab">
      <NearbyLocationsTabView stopCoordinate={stopCoordinate} locations={locations} />
    </View>
  );
}

interface ViewProps {
  stopCoordinate: Coordinate;
  /**
   * Taken from the hook itself, so the type follows whatever the query returns.
   */
  locations: ReturnType<typeof useNearbyStopLocationsQuery>;
}

/**
 * Names may repeat, so the rows are keyed by their index; they hold no state that could end up
 * with the wrong place. The distance is rounded to whole metres: 149.6 becomes '± 150m'. Every row
 * but the first gets a line above it, so the lines fall only between rows.
 */
function NearbyLocationsTabView({ stopCoordinate, locations }: ViewProps) {
  const texts = i18n.departures.stopDetails.nearbyLocations;
  return (
    <QueryView query={locations} failure={texts.networkError} nothing={{ message: texts.noneFound.text }} mustBeFresh>
      {(places) => (
        <Card padding={styleConsts.spacing12}>
          <Text variant="paragraphBold" accessibilityRole="header">
            {texts.text}
          </Text>
          {places.map(({ name, distance, coordinate }, index) => (
            <View key={index} style={[styles.row, index > 0 && styles.belowLine]}>
              <View style={styles.texts}>
                <Text numberOfLines={3} style={flexStyles.shrink1}>
                  {name}
                </Text>
                <Text variant="label">{`± ${Math.round(distance)}m`}</Text>
              </View>
              <Pressable
                onPress={() => openAddress(getDirectionUrl(stopCoordinate, coordinate, 'walking'))}
                hitSlop={styleConsts.spacing8}
                accessibilityLabel={texts.openMaps.accessibilityLabel}
              >
                <IconCard
                  icon={Icons.mapWithMarker}
                  iconScale={0.6}
                  fillColor={Colors.squidInk}
                  backgroundColor={Colors.clearBlue}
                />
              </Pressable>
            </View>
          ))}
        </Card>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12, minHeight: 48 },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: styleConsts.spacing12,
  },
  belowLine: { borderTopWidth: 1, borderTopColor: Colors.heavenBlue },
});
