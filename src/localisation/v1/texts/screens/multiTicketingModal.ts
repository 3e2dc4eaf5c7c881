import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const multiTicketingModal = {
  createReservationError: {
    description: t('Probeer opnieuw het ticket te reserveren', 'Please try again to reserve this ticket.'),
    title: t('Oeps, er is iets mis gegaan. ', 'Oops, something went wrong.'),
  },
  step1: {
    continue: t('Kies tickets', 'Choose tickets'),
    date: t('Datum', 'Date'),
    header: t('Kies een datum', 'Choose a date'),
    infoText: {
      period: t('Je ticket is in deze periode één keer geldig.', 'Your ticket is valid once during this period. '),
    },
    noTicketsAvailable: t('Er zijn geen tickets beschikbaar.', 'There are no tickets available.'),
    questionPrompt: t('Wanneer wil je gaan?', 'When would you like to go?'),
    ticketsAvailable: t('tickets beschikbaar', 'tickets available'),
    ticketStepDescription: t('Datum en tijd', 'Date and time'),
    timeslot: t('Tijdvak', 'Time slot'),
  },
  step2: {
    continue: t('Naar winkelwagen', 'To shopping cart'),
    continueStep3: t('Volgende', 'Next'),
    maxTicketsWarning: t(
      'Je hebt het maximale aantal tickets bereikt.',
      'You have reached the maximum number of tickets.',
    ),
    noTicketTypesAvailable: t(
      'Op dit moment zijn er geen tickets te koop.',
      'There are no tickets for sale at the moment.',
    ),
    ticketPrompt: t('Hoeveel tickets wil je?', 'How many tickets would you like?'),
    ticketStepDescription: t('Aantal tickets', 'Number of tickets'),
    totalPrice: t('Totaal', 'Total'),
  },
  step3: {
    continue: t('Naar winkelwagen', 'To shopping cart'),
    disclaimer: t(
      'We geven je gegevens alleen door voor deze reservering.',
      'We only pass on your details for this booking.',
    ),
    extraFields: {
      email: {
        error: t('E-mailadres is niet geldig', 'Email address is not valid'),
        title: t('E-mailadres', 'E-mail address'),
      },
      firstName: t('Voornaam', 'First name'),
      surName: t('Achternaam', 'Last name'),
    },
    privacyStatement: {
      CityMuseum: t(
        `
_Het Stadsmuseum gebruikt je gegevens voor je bezoek._ [Lees de privacyverklaring](${outside.cityMuseumPrivacy})`,
        `
_The City Museum uses your details for your visit._ [Read the privacy statement](${outside.cityMuseumPrivacy})`,
      ),
    },
    ticketStepDescription: t('Je gegevens', 'Your details'),
  },
};
