import { t } from '@/localisation/textPair';

export const algemene = {
  voorwaarden: t('Voorwaarden', 'Voorwaarden'),
};

export const customer = {
  service: {
    view: {
      all: {
        faq: {
          button: {
            link: t('Link', 'Link'),
            text: t('Text', 'Text'),
          },
        },
      },
    },
  },
};

export const hoe = {
  werkt: {
    het: t('Het', 'Het'),
  },
};

export const privacy = {
  voorwaarden: t('Voorwaarden', 'Voorwaarden'),
};
