/*
 * Supplies the texts for trips made with a payment card where a check-in or check-out is missing
 * or money is still owed. The groups follow the state of a trip: not known yet, missed, or at an
 * unknown location, each with an `arrival` text about checking out and a `departure` text about
 * checking in. Refund texts take their site name and address from `outside.forgottenCheckOut` at
 * load time, so the two places that link there stay the same. Amounts and dates remain as
 * `{amount}` and `{date}` until the text is shown.
 */
import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

/**
 * The euro sign is part of the `debtView` sentences but not of `payButton`. An `{amount}` of 4,50
 * therefore reads "€4,50" in `tripText` and plain "Pay 4,50" on the button, so check both places
 * before changing how the amount is formatted. The three debt sentences differ in what they need:
 * `noTripsText` takes only an amount, `tripText` the date of one trip, and `tripsText` the date
 * from which several trips count. Their `**` marks are Markdown and show up as asterisks if drawn
 * as plain text. The refund address is passed twice to `t` because it is the same in both
 * languages.
 */
export const emv = {
  bearerTrip: {
    expectedCheckInOut: {
      arrival: t('Check-out nog niet bekend', 'Check out still unknown'),
      departure: t('Check-in nog niet bekend', 'Check in still unknown'),
    },
    missedCheckInOut: {
      arrival: t('Niet uitgecheckt', 'Missed check out'),
      departure: t('Niet ingecheckt', 'Missed check in'),
    },
    missedCheckInOutLinkText: t(
      `Vraag je geld terug via ${outside.forgottenCheckOut.name}`,
      `Ask for your money back at ${outside.forgottenCheckOut.name}`,
    ),
    missedCheckInOutUrl: t(outside.forgottenCheckOut.url, outside.forgottenCheckOut.url),
    unknownCheckIn: t('Check-in onbekend', 'Check in unknown'),
    unknownCheckInOut: {
      arrival: t('Check-outlocatie onbekend', 'Check out location unknown'),
      departure: t('Check-inlocatie onbekend', 'Check in location unknown'),
    },
    unknownCheckOut: t('Check-out onbekend', 'Check out unknown'),
  },
  debtTripsModal: {
    outstandingAmount: t('Openstaand bedrag', 'Outstanding amount'),
    payButton: t('Betaal {amount}', 'Pay {amount}'),
    title: t('Reizen met een openstaand bedrag', 'Trips with an outstanding amount'),
    traveledWith: t('Gereisd met', 'Traveled with'),
    warningText: t(
      'Zolang er een bedrag openstaat, kun je met deze betaalpas niet inchecken bij Veluno. Betaal je in de Veluno-app, dan kun je snel weer reizen.',
      'You cannot check in with this payment card at Veluno while an amount is outstanding. Pay in the Veluno app and you will soon be able to travel again.',
    ),
  },
  debtView: {
    goToTrip: t('Bekijk de reis', 'View trip'),
    goToTrips: t('Bekijk de reizen', 'View trips'),
    noTripsText: t(
      'Er staat nog een bedrag open van **€{amount}**.',
      'You have an outstanding amount of **€{amount}**.',
    ),
    title: t('Let op: je hebt te weinig betaald', 'Warning: you have outstanding charges'),
    tripsText: t(
      'Voor je reizen sinds {date} staat nog **€{amount}** open.',
      'You still owe **€{amount}** for your trips since {date}.',
    ),
    tripText: t(
      'Voor je reis van {date} staat nog **€{amount}** open.',
      'You still owe **€{amount}** for your trip on {date}.',
    ),
  },
  missedCkiCko: {
    body: t(
      'Je hebt een of meer keer niet in- of uitgecheckt. Daardoor betaalde je misschien te veel.',
      'You did not check in or out one or more times, so you may have paid too much.',
    ),
    openSiteButton: {
      title: t('Vraag je geld terug', 'Ask for your money back'),
      url: t(outside.forgottenCheckOut.url, outside.forgottenCheckOut.url),
    },
    showTrips: t('Bekijk de reizen', 'View trips'),
    title: t('Let op: je bent vergeten in- of uit te checken.', 'Warning: you forgot to check in or out.'),
    tripsModal: {
      title: t('Reizen zonder check-in of check-out', 'Trips without a check in or check out'),
    },
  },
};
