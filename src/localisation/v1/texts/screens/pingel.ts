import { t } from '@/localisation/textPair';

export const pingel = {
  addTimeSlotBtn: t('Kies periode', 'Select period'),
  addTimeSlotHeader: t('Kies een tijdsperiode', 'Select a time period'),
  days: t('Dagen', 'Days'),
  daysInfo: t('Op welke dagen reis je?', 'On which days do you travel?'),
  description: t(
    'Met Pingel krijg je een notificatie als er iets aan de hand is op jouw lijnen.',
    'With alerts you get a notification when something is wrong on your lines.',
  ),
  deselectAllLines: t('Deselecteer alle lijnen', 'Deselect all lines'),
  lines: t('Lijn(en)', 'Line(s)'),
  notification: t('Notificatie', 'Notification'),
  selectAllLines: t('Selecteer alle lijnen', 'Select all lines'),
  subtitle: t('Pingel instellen', 'Set an Alert'),
  tickets: {
    activateBefore: {
      message: t(
        'De laatste dag om je ticket te activeren komt eraan. Activeer het op tijd!',
        'The last day to activate your ticket is coming up. Be sure to activate it in time!',
      ),
      title: t('Reistip', 'Travel tip'),
    },
    expires: {
      dayTicket: {
        message: t(
          'Je kunt nog twee uur onbeperkt reizen met alle Veluno lijnen. Fijne reis!',
          'You have two hours left to use all Veluno travel options. Have a pleasant journey!',
        ),
        title: t('Reistip', 'Travel tip'),
      },
      hourTicket: {
        message: t(
          'Je kunt nog een kwartier onbeperkt reizen met alle Veluno lijnen. Fijne reis!',
          'You have 15 minutes left to use all Veluno travel options. Have a pleasant journey!',
        ),
        title: t('Reistip', 'Travel tip'),
      },
    },
  },
  timeslot: t('Tijdsperiode', 'Time period'),
  timeslotInfo: t('Wanneer wil je notificaties krijgen?', 'When would you like to get notifications?'),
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
  title: t('Pingel', 'Alerts'),
  warning: {
    cancel: t('Aanpassen', 'Edit'),
    close: t('Sluiten', 'Close'),
    message: {
      day: t('1 of meer dagen', '1 or more days'),
      intro: t('Om Pingel te gebruiken, kies je nog:', 'To get alerts, please also select:'),
      line: t('1 of meer lijnen', '1 or more lines'),
      timeslot: t('1 of meer tijdsperiode', '1 or more time periods'),
    },
    title: t('Pingel niet compleet', 'Alert incomplete'),
  },
};
