import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const planner = {
  buyButton: {
    extraInfo: t(
      'Reis je alleen met Veluno?\nKoop dan je ticket in de app.  ',
      'Travelling with Veluno only?\nThen buy your ticket in the app.',
    ),
    text: t('Koop Veluno-ticket', 'Buy Veluno ticket'),
  },
  earlierResultsBtn: {
    allyLabel: t('Toon eerdere reizen', 'Show earlier journeys'),
    text: t('Eerder', 'Earlier'),
  },
  journeyDetails: {
    disclaimerJourneyDetails: t(
      'Aan dit reisadvies kun je geen rechten ontlenen. Veluno is niet aansprakelijk voor fouten of wijzigingen.',
      'No rights can be derived from this travel advice. Veluno is not liable for errors or changes.',
    ),
    optionsMenu: {
      calendar: t('Zet op kalender', 'Save to calendar'),
      refresh: t('Vernieuwen', 'Refresh'),
      share: t('Deel reisadvies', 'Share'),
      travelAdvice: {
        guide: t('Je kunt je opgeslagen reisadviezen vinden onder ', 'You can find your saved travel advices under '),
        includesMaas: t(
          'Reisadviezen met deelvervoer kunnen helaas niet worden opgeslagen.',
          'Travel advices including shared transport can unfortunately not be saved.',
        ),
        saved: t('Reisadvies opgeslagen', 'Travel advice saved'),
        screenLocation: t('Meer > Mijn reizen', 'More > My trips'),
        unsaved: t('Sla reisadvies op', 'Save travel advice'),
      },
    },
  },
  journeylegfares: {
    allprices: t('Alle prijzen', 'All fares'),
    buyETickets: {
      subText: t('In de app', 'In the app'),
      text: t('Koop je ticket', 'Buy your ticket'),
    },
    class: {
      first: t('1e klas', '1st class'),
      second: t('2e klas', '2nd class'),
    },
    info: t(
      'Dit zijn de prijzen met saldo op je OV-chipkaart. Met een abonnement van Veluno betaal je misschien minder.',
      'These are the fares with balance on your OV-chipkaart. You may pay less with a Veluno subscription.',
    ),
    link: {
      checkBalance: {
        text: t('Bekijk je saldo', 'Check your balance'),
      },
      orderExtraBalance: {
        text: t('Laad saldo op', 'Top up your balance'),
        url: t(outside.addBalance.nl, outside.addBalance.en),
      },
    },
    tariff: {
      full: t('Vol tarief', 'Full fare'),
      reduced: t('Met korting', 'Reduced fare'),
      unknown: t('Onbekend tarief', 'Unknown fare'),
    },
  },
  laterResultsBtn: {
    allyLabel: t('Toon latere reizen', 'Show later journeys'),
    text: t('Later', 'Later'),
  },
  noEarlierResults: t(
    'Kon eerdere reizen niet vinden, probeer een andere datum',
    'Could not find earlier journeys, please try another date',
  ),
  noLaterResults: t(
    'Kon latere reizen niet vinden, probeer een andere datum',
    'Could not find later journeys, please try another date',
  ),
  showMoreNetworkError: t(
    'Er is een netwerkfout opgetreden. Controleer je verbinding en probeer het opnieuw',
    'A network error has occurred, please check your connection and try again',
  ),
  title: t('Reisplanner', 'Trip planner'),
};
