import { t } from '@/localisation/textPair';

export const planner = {
  buyButton: {
    extraInfo: t('Extra info', 'Extra info'),
    text: t('Text', 'Text'),
  },
  earlierResultsBtn: {
    allyLabel: t('Ally label', 'Ally label'),
    text: t('Text', 'Text'),
  },
  journeyDetails: {
    disclaimerJourneyDetails: t('Disclaimer journey details', 'Disclaimer journey details'),
    optionsMenu: {
      calendar: t('Calendar', 'Calendar'),
      refresh: t('Refresh', 'Refresh'),
      share: t('Share', 'Share'),
      travelAdvice: {
        guide: t('Guide', 'Guide'),
        includesMaas: t('Includes maas', 'Includes maas'),
        saved: t('Saved', 'Saved'),
        screenLocation: t('Screen location', 'Screen location'),
        unsaved: t('Unsaved', 'Unsaved'),
      },
    },
  },
  journeylegfares: {
    allprices: t('Allprices', 'Allprices'),
    buyETickets: {
      subText: t('Sub text', 'Sub text'),
      text: t('Text', 'Text'),
    },
    class: {
      first: t('First', 'First'),
      second: t('Second', 'Second'),
    },
    info: t('Info', 'Info'),
    link: {
      checkBalance: {
        text: t('Text', 'Text'),
      },
      orderExtraBalance: {
        text: t('Text', 'Text'),
        url: t('Url', 'Url'),
      },
    },
    tariff: {
      full: t('Full', 'Full'),
      reduced: t('Reduced', 'Reduced'),
      unknown: t('Unknown', 'Unknown'),
    },
  },
  laterResultsBtn: {
    allyLabel: t('Ally label', 'Ally label'),
    text: t('Text', 'Text'),
  },
  noEarlierResults: t('No earlier results', 'No earlier results'),
  noLaterResults: t('No later results', 'No later results'),
  showMoreNetworkError: t('Show more network error', 'Show more network error'),
  title: t('Title', 'Title'),
};
