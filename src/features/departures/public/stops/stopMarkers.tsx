/*
 * Draws stops on a map as bubble markers in two forms. One is for a stop among others and reacts
 * to a press; the other marks the stop at hand, has no press handler and shows the stop's name as
 * its text. They differ in colour too, so the current stop stands out.
 */
import { transportTypeText } from '@/app/formatting/lineNames';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import { getTransportTypeIcon, TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';

interface StopMarkerProps {
  transportType: TransportType;
  coordinate: Coordinate;
  /**
   * Used only to open the details, so it has no effect when a press override is given.
   */
  stopCode: string;
  /** Not drawn: it tells the markers apart for a screen reader. */
  name?: string;
  /** In place of opening the stop's details. */
  onPressOverride?(): void;
}

/**
 * The label for a screen reader joins the drawn text and the name with a comma. Without a name it
 * stays undefined.
 */
export function StopMarker({ transportType, coordinate, stopCode, name, onPressOverride }: StopMarkerProps) {
  const navigator = useAppNavigator();
  const text = transportTypeText(transportType);
  return (
    <BubbleMarker
      coordinate={coordinate}
      icon={TransportTypeIcons[transportType]}
      bubbleColor={Colors.squidInk}
      text={text}
      accessibilityLabel={name && `${text}, ${name}`}
      onPress={onPressOverride ?? (() => navigator.navigateToStopDetailsScreen(stopCode))}
      testID="stop-marker"
    />
  );
}

interface CurrentStopMarkerProps {
  name: string;
  coordinate: Coordinate;
  /**
   * May be absent, which is why the icon comes from a function here and not from a direct lookup
   * in the record.
   */
  transportType?: TransportType;
}

/** The stop that the screen is about. */
export function CurrentStopMarker({ name, coordinate, transportType }: CurrentStopMarkerProps) {
  return (
    <BubbleMarker
      coordinate={coordinate}
      icon={getTransportTypeIcon(transportType)}
      bubbleColor={Colors.royalBlue}
      text={name}
      zIndex={9999}
      cluster={false}
      testID="current-stop-marker"
    />
  );
}
