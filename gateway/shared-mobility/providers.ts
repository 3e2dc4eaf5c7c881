import type { FareDto, ServiceHourDto } from '@/features/shared-mobility/public/facilities/facilityDtos';
import type { SharedModality } from '../city/network/sharedVehicles';

interface Provider {
  openingHourSummary: { nl: string; en: string };
  serviceHours: ServiceHourDto[];
  /** The same prices as the tables of `cms/content/maas-modality.yaml`. */
  fares: Partial<Record<SharedModality, FareDto[]>>;
}

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];
const weekend = ['Saturday', 'Sunday'];

const dayAndNight = {
  openingHourSummary: { nl: 'Dag en nacht te huur', en: 'For rent day and night' },
  serviceHours: hours([...weekdays, ...weekend], '00:00', '24:00'),
};

export const providers: Record<string, Provider> = {
  'OV-Fiets': {
    openingHourSummary: { nl: 'Open van de eerste tot de laatste trein', en: 'Open from the first train to the last' },
    serviceHours: [...hours(weekend, '06:30', '01:30'), ...hours(weekdays, '05:00', '01:00')],
    fares: { publicBicycle: [fare('Hours', 0, 24, 4.4), fare('Hours', 24, 48, 4.4), fare('Hours', 48, 72, 4.4)] },
  },
  'Donkey Republic': {
    ...dayAndNight,
    fares: {
      publicBicycle: [fare('Minutes', 0, 15, 1.5), fare('Minutes', 15, 30, 0.7), fare('Minutes', 30, 60, 1.1)],
      publicElectricBicycle: [fare('Minutes', 0, 15, 2.5), fare('Minutes', 15, 30, 1.5), fare('Minutes', 30, 60, 2)],
    },
  },
  Check: {
    ...dayAndNight,
    fares: { publicMoped: [fare('Minutes', 0, 1, 1.3), fare('Minutes', 1, 10, 2.7), fare('Minutes', 10, 30, 6)] },
  },
  Buurtfiets: {
    openingHourSummary: { nl: 'Overdag, bij het buurthuis', en: 'By day, at the community center' },
    serviceHours: [...hours(weekdays, '07:30', '19:00'), ...hours(['Saturday'], '09:00', '17:00')],
    fares: { publicElectricBicycle: [fare('Hours', 0, 4, 5), fare('Hours', 4, 8, 3)] },
  },
};

function hours(days: string[], startTime: string, endTime: string): ServiceHourDto[] {
  return days.map((dayOfWeek) => ({ dayOfWeek, startTime, endTime, endTimeOffset: endTime < startTime ? 1 : 0 }));
}

function fare(timeUnit: string, unitFrom: number, unitTo: number, amount: number): FareDto {
  return { timeUnit, unitFrom, unitTo, amount, currency: 'EUR' };
}
