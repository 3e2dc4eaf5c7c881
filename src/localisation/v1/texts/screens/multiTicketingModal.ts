import { t } from '@/localisation/textPair';

export const multiTicketingModal = {
  createReservationError: {
    description: t('Description', 'Description'),
    title: t('Title', 'Title'),
  },
  step1: {
    continue: t('Continue', 'Continue'),
    date: t('Date', 'Date'),
    header: t('Header', 'Header'),
    infoText: {
      period: t('Period', 'Period'),
    },
    noTicketsAvailable: t('No tickets available', 'No tickets available'),
    questionPrompt: t('Question prompt', 'Question prompt'),
    ticketsAvailable: t('Tickets available', 'Tickets available'),
    ticketStepDescription: t('Ticket step description', 'Ticket step description'),
    timeslot: t('Timeslot', 'Timeslot'),
  },
  step2: {
    continue: t('Continue', 'Continue'),
    continueStep3: t('Continue step3', 'Continue step3'),
    maxTicketsWarning: t('Max tickets warning', 'Max tickets warning'),
    noTicketTypesAvailable: t('No ticket types available', 'No ticket types available'),
    ticketPrompt: t('Ticket prompt', 'Ticket prompt'),
    ticketStepDescription: t('Ticket step description', 'Ticket step description'),
    totalPrice: t('Total price', 'Total price'),
  },
  step3: {
    continue: t('Continue', 'Continue'),
    disclaimer: t('Disclaimer', 'Disclaimer'),
    extraFields: {
      email: {
        error: t('Error', 'Error'),
        title: t('Title', 'Title'),
      },
      firstName: t('First name', 'First name'),
      surName: t('Sur name', 'Sur name'),
    },
    privacyStatement: {
      CityMuseum: t('City museum', 'City museum'),
    },
    ticketStepDescription: t('Ticket step description', 'Ticket step description'),
  },
};
