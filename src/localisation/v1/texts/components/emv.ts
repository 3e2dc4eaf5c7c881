import { t } from '@/localisation/textPair';

export const emv = {
  bearerTrip: {
    expectedCheckInOut: {
      arrival: t('Arrival', 'Arrival'),
      departure: t('Departure', 'Departure'),
    },
    missedCheckInOut: {
      arrival: t('Arrival', 'Arrival'),
      departure: t('Departure', 'Departure'),
    },
    missedCheckInOutLinkText: t('Missed check in out link text', 'Missed check in out link text'),
    missedCheckInOutUrl: t('Missed check in out url', 'Missed check in out url'),
    unknownCheckIn: t('Unknown check in', 'Unknown check in'),
    unknownCheckInOut: {
      arrival: t('Arrival', 'Arrival'),
      departure: t('Departure', 'Departure'),
    },
    unknownCheckOut: t('Unknown check out', 'Unknown check out'),
  },
  debtTripsModal: {
    outstandingAmount: t('Outstanding amount', 'Outstanding amount'),
    payButton: t('Pay button', 'Pay button'),
    title: t('Title', 'Title'),
    traveledWith: t('Traveled with', 'Traveled with'),
    warningText: t('Warning text', 'Warning text'),
  },
  debtView: {
    goToTrip: t('Go to trip', 'Go to trip'),
    goToTrips: t('Go to trips', 'Go to trips'),
    noTripsText: t('No trips text', 'No trips text'),
    title: t('Title', 'Title'),
    tripsText: t('Trips text', 'Trips text'),
    tripText: t('Trip text', 'Trip text'),
  },
  missedCkiCko: {
    body: t('Body', 'Body'),
    openSiteButton: {
      title: t('Title', 'Title'),
      url: t('Url', 'Url'),
    },
    showTrips: t('Show trips', 'Show trips'),
    title: t('Title', 'Title'),
    tripsModal: {
      title: t('Title', 'Title'),
    },
  },
};
