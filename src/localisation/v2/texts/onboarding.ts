import { t } from '@/localisation/textPair';

export const onboarding = {
  skipOnboarding: t('skipOnboarding', 'skipOnboarding'),
  buyTickets: {
    markdown: t('markdown', 'markdown'),
  },
  departureTimes: {
    markdown: t('markdown', 'markdown'),
  },
  OVPay: {
    markdown: t('markdown', 'markdown'),
  },
  pingel: {
    markdown: t('markdown', 'markdown'),
  },
  planJourney: {
    markdown: t('markdown', 'markdown'),
  },
  welcome: {
    markdown: t('markdown', 'markdown'),
  },
};
