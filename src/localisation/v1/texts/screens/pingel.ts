import { t } from '@/localisation/textPair';

export const pingel = {
  addTimeSlotBtn: t('Add time slot btn', 'Add time slot btn'),
  addTimeSlotHeader: t('Add time slot header', 'Add time slot header'),
  days: t('Days', 'Days'),
  daysInfo: t('Days info', 'Days info'),
  description: t('Description', 'Description'),
  deselectAllLines: t('Deselect all lines', 'Deselect all lines'),
  lines: t('Lines', 'Lines'),
  notification: t('Notification', 'Notification'),
  selectAllLines: t('Select all lines', 'Select all lines'),
  subtitle: t('Subtitle', 'Subtitle'),
  tickets: {
    activateBefore: {
      message: t('Message', 'Message'),
      title: t('Title', 'Title'),
    },
    expires: {
      dayTicket: {
        message: t('Message', 'Message'),
        title: t('Title', 'Title'),
      },
      hourTicket: {
        message: t('Message', 'Message'),
        title: t('Title', 'Title'),
      },
    },
  },
  timeslot: t('Timeslot', 'Timeslot'),
  timeslotInfo: t('Timeslot info', 'Timeslot info'),
  timeslots: {
    slot: {
      0: {
        info: t('7:00 - 9:00', '7:00 - 9:00'),
        name: t('Ochtendspits', 'Morning rush hour'),
      },
      1: {
        info: t('9:00 - 12:00', '9:00 - 12:00'),
        name: t('Ochtend', 'Morning'),
      },
      2: {
        info: t('12:00 - 16:30', '12:00 - 16:30'),
        name: t('Middag', 'Afternoon'),
      },
      3: {
        info: t('16:30 - 18:30', '16:30 - 18:30'),
        name: t('Avondspits', 'Evening rush hour'),
      },
      4: {
        info: t('18:30 - 0:00', '18:30 - 0:00'),
        name: t('Avond', 'Evening'),
      },
      5: {
        info: t('0:00 - 7:00', '0:00 - 7:00'),
        name: t('Nacht', 'Night'),
      },
    },
  },
  title: t('Title', 'Title'),
  warning: {
    cancel: t('Aanpassen', 'Edit'),
    close: t('Sluiten', 'Close'),
    message: {
      day: t('1 of meer dagen', '1 or more days'),
      intro: t('Intro', 'Intro'),
      line: t('1 of meer lijnen', '1 or more lines'),
      timeslot: t('1 of meer tijdsperiode', '1 or more time periods'),
    },
    title: t('Title', 'Title'),
  },
};
