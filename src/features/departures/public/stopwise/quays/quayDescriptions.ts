import { hasField, notEmpty } from '@/app/lists/lists';
import { i18n } from '@/localisation/v2/i18n';
import { describeRating } from '../rating/ratingTexts';
import type { Quay } from './Quay';

/** "Tram platform B". */
function getQuayPlatform({ stopSideCode, transportType }: Quay): string | undefined {
  if (!stopSideCode) return undefined;
  const words = i18n.stopwise.platform;
  return `${hasField(transportType, words) ? words[transportType] : words.Unknown} ${stopSideCode}`;
}

/** "Departure direction: North". */
export function getQuayDirectionDescription({ compassDirection }: Quay): string | undefined {
  return compassDirection && `${i18n.stopwise.direction}: ${i18n.stopwise.compassDirection[compassDirection]}`;
}

export function getQuayIdentifyingDescription(quay: Quay): string | undefined {
  return getQuayPlatform(quay) ?? getQuayDirectionDescription(quay);
}

/** What tells the quay apart from the others of its stop. */
export function getQuayIdentifyingDescriptionFromGroup(quays: readonly Quay[], quay: Quay): string | undefined {
  const tellingField = (['street', 'locationDescription'] as const).find(
    (field) => new Set(quays.map((other) => other[field]?.toLowerCase()).filter(notEmpty)).size > 1,
  );
  return getQuayPlatform(quay) ?? (tellingField && quay[tellingField]);
}

/** For a screen reader, where the quay is drawn as a marker. */
export function describeQuay(quay: Quay): string {
  return [quay.name, getQuayIdentifyingDescription(quay), describeRating(quay.accessibilityRating)]
    .filter(notEmpty)
    .join(', ');
}
