/*
 * Holds the known brands with their colours and labels. Other brands are let through: they keep
 * their own name and get a general colour.
 */
import { PreRedesignColors } from '@/design-system/colors/PreRedesignColors';
import { findSpelling } from './spelling';

/** In the order of the map's filter. */
export const brands = ['Donkey Republic', 'Check', 'OV-Fiets'] as const;

type MaasBrand = (typeof brands)[number];

export const brandColors: Record<MaasBrand, string> = {
  'Donkey Republic': '#f37521',
  Check: '#9b41ff',
  'OV-Fiets': '#ffcd18',
};

/**
 * Exact match, so 'check' is not recognised until mapToBrand has made it 'Check'.
 */
export function isMaasBrand(brand: string): brand is MaasBrand {
  return brands.some((known) => known === brand);
}

/**
 * An unknown brand comes back unchanged and doesn't throw, so its locations stay on the map.
 */
export function mapToBrand(text: string): string {
  return findSpelling(text, brands) ?? text;
}

export function getMaasBrandLabel(brand: string): string {
  return brand === 'Donkey Republic' ? 'Donkey' : brand;
}

export function maasBrandPrimaryColor({ facility: { brand } }: { facility: { brand: string } }): string {
  return isMaasBrand(brand) ? brandColors[brand] : PreRedesignColors.brandBlue;
}
