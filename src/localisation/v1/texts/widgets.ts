import { t } from '@/localisation/textPair';

export const widgets = {
  halte: {
    addHalteBtn: t('Halte toevoegen', 'Add stop'),
    noHaltes: t('Je hebt nog geen favoriete haltes.', 'You have no favorite stops yet.'),
    title: t('Favoriete haltes', 'Favorite stops'),
  },
  nearbyStops: {
    noNearbyStops: t('Geen haltes in de buurt gevonden.', 'No stops found nearby.'),
    title: t('Haltes in de buurt', 'Stops nearby'),
  },
  route: {
    addRouteBtn: t('Route toevoegen', 'Add route'),
    noRoutes: t('Je hebt nog geen favoriete routes.', 'You have no favorite routes yet.'),
    title: t('Favoriete routes', 'Favorite routes'),
  },
  saldochecker: {
    addChipCard: t('OV-chipkaart toevoegen', 'Add OV-chipkaart'),
    cardNumberInvalid: t('Dit kaartnummer klopt niet.', 'This card number is not valid.'),
    cardNumberRemoved: t('Kaartnummer verwijderd', 'Card number removed'),
    cardNumberSaved: t('Kaartnummer opgeslagen', 'Card number saved'),
    checkChipCard: t('Saldo bekijken', 'Check balance'),
    chipCardNumber: t('OV-chipkaartnummer', 'OV-chipkaart number'),
    errors: {
      BusinessCard: t(
        'Van een zakelijke OV-chipkaart kunnen we het saldo niet tonen.',
        'We cannot show the balance of a business OV-chipkaart.',
      ),
      Invalid: t('Dit OV-chipkaartnummer klopt niet.', 'This OV-chipkaart number is not valid.'),
      NotFound: t('We kunnen deze OV-chipkaart niet vinden.', 'We cannot find this OV-chipkaart.'),
    },
    fillCardNumber: t('Vul je kaartnummer in', 'Enter your card number'),
    noChipCard: t('Je hebt nog geen OV-chipkaart toegevoegd.', 'You have not added an OV-chipkaart yet.'),
    placeholder: t('3528 0000 0000 0000', '3528 0000 0000 0000'),
    title: t('Saldochecker', 'Balance checker'),
    updatedUntil: t('Bijgewerkt tot: {0}', 'Updated until: {0}'),
    yourBalance: t('Je saldo', 'Your balance'),
    yourCard: t('Je OV-chipkaart', 'Your OV-chipkaart'),
  },
};
