import { StyleSheet, View } from 'react-native';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { HorizontalLine } from '@/design-system/route-line/lines';
import { RouteCircle } from '@/design-system/route-line/RouteCircle';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { isMaasTransportType, isPrivateTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v1/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { JourneyDetailsLegDetails } from '../leg-rows/JourneyDetailsLegDetails';
import { toLegDescription } from '../legs/legDescription';
import { getDirectionUrl, mapToGoogleMapsTravelMode } from '../public/getDirectionUrl';
import { CardTime } from './CardTime';

export function JourneyLegCarouselItem({ leg, index }: { leg: JourneyLeg; index: number }) {
  const { departure, isCancelled, modalityModel, crowdingIndicator } = leg;
  const color = inkOf(leg);
  return (
    <View style={styles.column} testID={`leg-header-${leg.id ?? index}`}>
      <View style={styles.column} aria-hidden>
        <CardTime end={departure} isCancelled={isCancelled} />
        <View style={styles.illustration}>
          <TransportTypeIcon
            transportType={modalityModel.transportType}
            fill={color}
            style={iconSizeStyles.extraLarge}
          />
          <RouteCircle color={color} style={styles.start} />
          <HorizontalLine color={isCancelled ? Colors.warningRed : Colors.royalBlue} width={3} />
          <RouteCircle color={color} />
        </View>
        <Text variant="paragraphBold" color={color}>
          {departure.displayName ?? '?'}
        </Text>
        <JourneyDetailsLegDetails
          leg={{ ...toLegDescription(leg), isCancelled, crowdingIndicator: crowdingIndicator ?? 'Unknown' }}
        />
      </View>
      <NavigateButton leg={leg} />
    </View>
  );
}

export function JourneyFinalLegCarouselItem({ leg }: { leg: JourneyLeg }) {
  return (
    <View style={styles.column} aria-hidden testID="leg-header-final-destination">
      <CardTime end={leg.arrival} isCancelled={leg.isCancelled} />
      <Icons.flag fill={inkOf(leg)} style={iconSizeStyles.extraLarge} />
      <Text variant="paragraphBold" color={inkOf(leg)}>
        {leg.arrival.displayName ?? '?'}
      </Text>
      <Text variant="label">{i18n.components.travelLeg.endpoint}</Text>
    </View>
  );
}

/** For a leg on which travellers find their own way. */
function NavigateButton({ leg: { departure, arrival, modalityModel, specialLegAction } }: { leg: JourneyLeg }) {
  const type = modalityModel.transportType;
  const isOwnWay = specialLegAction === 'None' && (isPrivateTransportType(type) || isMaasTransportType(type));
  if (!isOwnWay || !departure.coordinate || !arrival.coordinate) return null;
  const directions = getDirectionUrl(departure.coordinate, arrival.coordinate, mapToGoogleMapsTravelMode(type));
  return (
    <TextButton
      variant="secondary"
      size="small"
      text={i18n.components.journeyDetails.navigateButton}
      iconRight={Icons.locationArrow}
      onPress={() => openAddress(directions)}
      style={styles.navigate}
      testID="navigate-button"
    />
  );
}

function inkOf({ isCancelled }: JourneyLeg): string {
  return isCancelled ? Colors.warningRed : Colors.squidInk;
}

const styles = StyleSheet.create({
  column: { gap: styleConsts.spacing4 },
  illustration: { flexDirection: 'row', alignItems: 'center' },
  start: { marginLeft: styleConsts.spacing12 },
  navigate: { alignSelf: 'flex-start', marginTop: styleConsts.spacing4 },
});
