import { i18n } from '@/localisation/v2/i18n';

/** "640 m", and from one kilometre on "2.6 km" or, in Dutch, "2,6 km". */
export function formatDistance(meters: number): string {
  const { meters: short, kilometers: long } = i18n.distance;
  if (meters < 1000) return `${meters} ${short.abbreviated}`;
  const kilometers = (meters / 1000).toLocaleString(i18n.getLanguage(), { maximumFractionDigits: 1 });
  return `${kilometers} ${long.abbreviated}`;
}
