import { t } from '@/localisation/textPair';

export const distance = {
  meters: {
    abbreviated: t('m', 'm'),
  },
  kilometers: {
    abbreviated: t('km', 'km'),
  },
};

export const time = {
  now: t('Nu', 'Now'),
  countdown: {
    day: t(' dag ', ' day '),
    days: t(' dagen ', ' days '),
    hour: t(' uur en ', ' hour and '),
    hours: t(' uur en ', ' hours and '),
    minute: t(' min.', ' min.'),
    minutes: t('Minuten', 'Minutes'),
    seconds: t('Seconden', 'Seconds'),
  },
  minutes: {
    abbreviated: t('min.', 'min.'),
    minutes: t('minuten', 'minutes'),
    minutesShort: t('min', 'min'),
  },
  /** Whole words, for a screen reader. */
  spoken: {
    was: t('was', 'was'),
    and: t('en', 'and'),
    hour: { singular: t('uur', 'hour'), plural: t('uur', 'hours') },
    minute: { singular: t('minuut', 'minute'), plural: t('minuten', 'minutes') },
  },
  relativeDay: {
    today: t('vandaag', 'today'),
    tomorrow: t('morgen', 'tomorrow'),
    yesterday: t('gisteren', 'yesterday'),
  },
  weekdays: {
    friday: t('vrijdag', 'Friday'),
    monday: t('maandag', 'Monday'),
    saturday: t('zaterdag', 'Saturday'),
    sunday: t('zondag', 'Sunday'),
    thursday: t('donderdag', 'Thursday'),
    tuesday: t('dinsdag', 'Tuesday'),
    wednesday: t('woensdag', 'Wednesday'),
  },
};
