import { hasField } from '@/app/lists/lists';
import { i18n } from '@/localisation/v1/i18n';

/** For sentences about the traveller's bearer, in which "your other" won't do. */
export function getPhysicalBearerType(type: string): string {
  const words = i18n.domain.emv.bearerType;
  return type !== 'other' && hasField(type, words) ? words[type] : words.card;
}

export function getReadableBearerType(type: string): string {
  const words = i18n.domain.emv.bearerType;
  return hasField(type, words) ? words[type] : `bearerType.${type}`;
}
