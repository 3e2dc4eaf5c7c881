/*
 * Turns a quay from the server into the app's own form and rates it for a profile. Nulls become
 * undefined, and unknown types fall back to a default. The accessibility data are mapped first,
 * because the rating is calculated from them. Lengths pass through without conversion.
 */
import { isNumber } from '@/app/formatting/numbers';
import type { TransportType } from '@/app/travel-information/transportType';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { calculateRating } from '../rating/calculateRating';
import type { QuayAccessibility } from '../rating/QuayAccessibility';
import { type CompassDirection, compassDirections, type Quay, quayTypes } from './Quay';
import type { QuayDto } from './QuayDto';

/**
 * Keys are lower case, as the transport mode is lowered before the lookup. A mode that isn't
 * listed counts as a bus.
 */
const transportTypes = new Map<string, TransportType>([
  ['bus', 'Bus'],
  ['ferry', 'Ferry'],
  ['subway', 'Metro'],
  ['metro', 'Metro'],
  ['tram', 'Tram'],
  ['train', 'Train'],
]);

/** The survey writes a centimetre or less where it has no width. */
const placeholderWidth = 0.01;

/**
 * A bearing of 0 gives no direction, because 0 also stands for "not measured".
 */
export function mapToQuayDomain(dto: QuayDto, profile: AccessibilityProfile): Quay {
  const accessibility = mapAccessibility(dto);
  return {
    id: dto.id,
    name: dto.name,
    type: quayTypes.find((type) => type === dto.type?.toLowerCase()) ?? 'unknown',
    stopPlaceId: dto.stopPlaceId,
    transportType: accessibility.transportType,
    coordinate: { latitude: dto.latitude, longitude: dto.longitude },
    town: dto.town ?? undefined,
    street: dto.street ?? undefined,
    locationDescription: dto.location ?? undefined,
    stopSideCode: dto.stopSideCode ?? undefined,
    compassDirection: dto.bearing ? degreesToCompassDirection(dto.bearing) : undefined,
    accessibility,
    accessibilityRating: calculateRating(accessibility, profile),
  };
}

function mapAccessibility(dto: QuayDto): QuayAccessibility {
  // The type promises a string, but the answer isn't checked before this point. Throwing here
  // gives a clear message.
  if (typeof dto.transportMode !== 'string') throw new Error('Error mapping Quay: transportMode property is absent');
  // Used twice below: as a width of its own, and as the narrowest width where no passage was
  // measured.
  const narrowestBoardingAlightingWidth = narrowestOf(dto.boardingPositionWidth, dto.alightingPositionWidth);
  return {
    transportType: transportTypes.get(dto.transportMode.toLowerCase()) ?? 'Bus',
    hasLift: dto.hasLift ?? undefined,
    hasStopPlaceAccessRoute: dto.hasStopPlaceAccessRoute ?? undefined,
    hasRamp: dto.hasRamp ?? undefined,
    kerbHeight: dto.kerbHeight ?? undefined,
    heightWithEnvironment: dto.heightWithEnvironment ?? undefined,
    narrowestWidth: narrowestOf(dto.narrowestPassageWidth) ?? narrowestBoardingAlightingWidth,
    narrowestBoardingAlightingWidth,
  };
}

/**
 * Widths of 1.2 and 0.9 give 0.9; 0.01 and null give undefined. The check on length matters, since
 * `Math.min()` of nothing is Infinity.
 */
function narrowestOf(...widths: unknown[]): number | undefined {
  const measured = widths.filter(isNumber).filter((width) => width > placeholderWidth);
  return measured.length > 0 ? Math.min(...measured) : undefined;
}

function degreesToCompassDirection(degrees: number): CompassDirection {
  // Brings any angle into 0 up to 360, negative ones too: -45 becomes 315.
  const clockwise = ((degrees % 360) + 360) % 360;
  // Each direction covers 45 degrees around its middle: 100 / 45 rounds to 2, east. 350 / 45
  // rounds to 8, one past the end, which the remainder turns into 0, north.
  return compassDirections[Math.round(clockwise / 45) % compassDirections.length]!;
}
