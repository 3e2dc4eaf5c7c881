import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const emv = {
  bearerSettings: {
    bearerColor: {
      alertYellow: t('Geel', 'Yellow'),
      attentionOrange: t('Licht oranje', 'Light orange'),
      bloodOrange: t('Donker oranje', 'Dark orange'),
      deepOcean: t('Donkerblauw', 'Dark blue'),
      skyBlue: t('Lichtblauw', 'Light blue'),
      successGreen: t('Groen', 'Green'),
      unknown: t('Kleur onbekend', 'Unknown color'),
    },
    bearerColorInfo: {
      accessibilityLabel: t('Open uitleg', 'Open explanation'),
    },
  },
  debt: {
    fulfillDebtUrl: t(outside.bankCardDebt.nl, outside.bankCardDebt.en),
    dashboard: {
      description: t(
        'Je reiskosten waren hoger dan je saldo op dat moment, waardoor je betaalpas voor reizen met het OV is geblokkeerd.',
        'Your travel costs exceeded your balance, resulting in your payment card being blocked for public travel purposes.',
      ),
      title: t('Let op: je hebt te weinig betaald', 'Warning: you have outstanding charges'),
    },
    trips: {
      description: t(
        'Je hebt nog **{{debtInCents}}** openstaan voor je reizen met deze betaalpas. Betaal dit bedrag, dan kun je de pas weer gebruiken om in te checken.',
        'You still owe **{{debtInCents}}** for your journeys with this payment card. Once you have paid, you can use the card to check in again.',
      ),
      outstandingAmount: t('Openstaand bedrag', 'Outstanding amount'),
      title: t('Openstaande kosten', 'Outstanding charges'),
      traveledWith: t('Gereisd met', 'Traveled with'),
      fulfillDebtButton: {
        text: t('Betaal openstaand bedrag', 'Fulfill debt'),
      },
      notFound: {
        message: t('Kon data rondom schuld niet ophalen.', 'Could not retrieve debt information.'),
        secondaryMessage: t('Probeer het later opnieuw.', 'Try again later.'),
      },
    },
  },
  missedCkiCko: {
    refundUrl: t(outside.missedCheckOutRefund.nl, outside.missedCheckOutRefund.en),
    dashboard: {
      description: t('Vraag nu gemakkelijk je geld terug.', 'Find out how to get a refund.'),
      title: t('Let op: je bent vergeten in- of uit te checken.', 'Warning: you forgot to check in or out.'),
    },
    missed: {
      arrival: t('Niet uitgecheckt', 'Missed check out'),
      departure: t('Niet ingecheckt', 'Missed check in'),
    },
    pending: {
      arrival: t('Check-out nog niet bekend', 'Check out still unknown'),
      departure: t('Check-in nog niet bekend', 'Check in still unknown'),
    },
    trips: {
      description: t(
        'Bij deze reizen ontbreekt een check-in of check-out. Misschien heb je daardoor te veel betaald. Vraag het verschil terug.',
        'You missed a check in or check out on these journeys, so you may have paid too much. You can ask for the difference back.',
      ),
      title: t('Gemiste check-in of check-out', 'Missed check in/out'),
      notFound: {
        message: t('Kon relevante reizen niet ophalen.', 'Could not retrieve relevant trips.'),
        secondaryMessage: t('Probeer het later opnieuw.', 'Try again later.'),
      },
      refundButton: {
        text: t('Vraag je geld terug', 'Get a refund'),
      },
    },
    unknown: {
      arrival: t('Check-out locatie onbekend', 'Check out location unknown'),
      departure: t('Check-in locatie onbekend', 'Check in location unknown'),
    },
  },
};
