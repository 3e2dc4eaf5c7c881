/*
 * Turns a quay into what a map marker needs and draws it as a bubble, in one colour for an
 * ordinary quay and another for the active one. toQuayMarkerProps builds the common props that
 * both markers accept; the caller adds a press handler or a name.
 */
import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';
import type { Quay } from '../quays/Quay';
import { describeQuay, getQuayIdentifyingDescription } from '../quays/quayDescriptions';
import { getRatingValueOrUndefined, type RatingValue } from '../rating/AccessibilityRating';

interface MarkerProps {
  coordinate: Coordinate;
  transportType: TransportType;
  accessibilityRatingValue?: RatingValue;
  accessibilityLabel?: string;
}

/** What both markers show of a quay. */
export function toQuayMarkerProps(quay: Quay): MarkerProps {
  // The rating is reduced to its bare value here, and the label is a full description because the
  // bubble itself shows little text.
  return {
    coordinate: quay.coordinate,
    transportType: quay.transportType,
    accessibilityRatingValue: getRatingValueOrUndefined(quay.accessibilityRating),
    accessibilityLabel: describeQuay(quay),
  };
}

/**
 * Accepts undefined, so it can be called before a quay is chosen; the description is then
 * undefined too.
 */
export function useQuayInfo(quay: Quay | undefined) {
  return {
    accessibilityRatingValue: getRatingValueOrUndefined(quay?.accessibilityRating),
    description: quay && getQuayIdentifyingDescription(quay),
  };
}

/**
 * The transport type is taken out because the bubble wants an icon instead. The other props are
 * spread first, so the fixed ones below win.
 */
export function QuayMarker({ transportType, ...marker }: MarkerProps & { onPress(): void }) {
  return (
    <BubbleMarker
      {...marker}
      icon={TransportTypeIcons[transportType]}
      bubbleColor={Colors.squidInk}
      testID="quay-marker"
    />
  );
}

/** The quay whose details are shown. */
export function ActiveQuayMarker({
  transportType,
  name,
  ...marker
}: MarkerProps & { name: string; description?: string }) {
  // Its zIndex lifts it above markers with a lower one, so a neighbouring bubble does not cover
  // the name.
  return (
    <BubbleMarker
      {...marker}
      icon={TransportTypeIcons[transportType]}
      bubbleColor={Colors.royalBlue}
      text={name}
      zIndex={1}
      testID="active-quay-marker"
    />
  );
}
