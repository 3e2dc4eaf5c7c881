import { t } from '@/localisation/textPair';

export const notifications = {
  openSettings: t('Open instellingen', 'Open settings'),
  withoutPermission: t(
    'Meldingen van Veluno staan uit op je telefoon. Zet ze aan in de instellingen om ze te ontvangen.',
    'Notifications from Veluno are turned off on your phone. Turn them on in the settings to receive them.',
  ),
  withoutPushMessages: t(
    'Deze versie van de app kan geen pushmeldingen ontvangen. Je keuzes blijven bewaard.',
    'This version of the app cannot receive push notifications. Your choices are kept.',
  ),
};
