import { i18n } from '@/localisation/v2/i18n';

/** For a screen reader: "Ferry From Waterpoort To Werfkade". */
export function describeCrossing(stopName: string, destination: string): string {
  return [i18n.lineTransportType.Ferry, i18n.general.from, stopName, i18n.general.to, destination].join(' ');
}
