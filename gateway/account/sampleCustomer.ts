/*
 * Builds one complete customer with two cards and four products, so that the different kinds of
 * product can be seen without real data. The lines of a flex product must exist in the city,
 * because the trips are drawn from them.
 */
import type { Customer } from './customer';

export const sampleEmail = 'noor@veluno.example';

/**
 * Each card carries two products, one of them flex, so a product cannot be told by its card alone.
 */
const ownCard = '3528041277903165';
const secondCard = '3528065530481922';

/** The customer who is there to try. Her password is the setting SAMPLE_ACCOUNT_PASSWORD. */
export function createSampleCustomer(): Customer {
  // A new object at each call, since the routes change the person, the opt-ins and the
  // notification amount in place. The flex products differ on purpose-relevant points: one has a
  // limit of 7500 cents, while the 0 of the other means that no warning is sent.
  return {
    id: 'sample',
    person: {
      Email: sampleEmail,
      FirstName: 'Noor',
      Initials: 'N',
      Preposition: 'van',
      Surname: 'Elzenrode',
      Street: 'Lakenstraat',
      HouseNumber: '12',
      HouseNumberAdd: '',
      PostalCode: '0114 LV',
      City: 'Lindervoort',
      CountryCode: 'NL',
      PhoneNumber: '',
      MobileNumber: '06 0000 0114',
      IBAN: 'NL00VLNO0123456789',
    },
    failedLogins: 0,
    cards: [
      { engravedId: ownCard, name: 'Noor' },
      { engravedId: secondCard, name: 'Sem' },
    ],
    products: [
      {
        id: '410263',
        code: 'FLEX-ALTIJD',
        description: 'Flex Altijd Korting',
        type: 'P',
        engravedId: ownCard,
        price: 1450,
        flex: {
          discount: 0.2,
          offPeakDiscount: 0.4,
          lines: ['2', '62', '7'],
          travelChance: 0.5,
          includesTrain: true,
          notificationAmount: 7500,
        },
      },
      {
        id: '410871',
        code: 'FLEX-BASIS',
        description: 'Flex Basis',
        type: 'P',
        engravedId: secondCard,
        price: 0,
        flex: { discount: 0, lines: ['4', '1'], travelChance: 0.2, includesTrain: false, notificationAmount: 0 },
      },
      {
        id: '398114',
        code: 'JAAR-NACHT',
        description: 'Jaarabonnement Nachtbus',
        type: 'J',
        engravedId: secondCard,
        price: 21600,
      },
      {
        id: '402559',
        code: 'FIETS',
        description: 'Fietssupplement metro',
        type: 'W',
        engravedId: ownCard,
        price: 4950,
      },
    ],
    optIns: ['OPTVELUNO'],
  };
}
