import { t } from '@/localisation/textPair';

export const plannerOptions = {
  accessibleJourney: t('Toegankelijke reis', 'Accessible journey'),
  accessibleJourneyInfo: t(
    'Je ziet alleen reizen met toegankelijke voertuigen en haltes.',
    'You only see journeys with accessible vehicles and stops.',
  ),
  end: t('Einde van je reis', 'End of your journey'),
  extraTransferTime: t('Extra overstaptijd', 'Extra transfer time'),
  extraTransferTimeInfo: t('Je krijgt 5 minuten extra om over te stappen.', 'You get 5 extra minutes to change.'),
  extraTransferTimeInfoV3: t(
    'Kies hoeveel extra overstaptijd je wilt.',
    'Set extra transfer time that will be added to your journey.',
  ),
  header: {
    saveDefaultsBtn: t('Opslaan als standaard', 'Save as default'),
    title: t('Reisopties', 'Journey options'),
  },
  lessWalking: t('Minder lopen', 'Less walking'),
  lessWalkingInfo: t('Je krijgt reizen waarbij je minder hoeft te lopen.', 'You get journeys with less walking.'),
  maasFirstMileAvailability: {
    plurality: {
      plural: t('verhuurlocaties beschikbaar', 'rental locations available'),
      singular: t('verhuurlocatie beschikbaar', 'rental location available'),
    },
  },
  maxTravelTime: {
    biking: t('Maximale fietstijd', 'Maximum time with bicycle'),
    ebiking: t('Maximale tijd met de e-bike', 'Maximum time with e-bike'),
    moped: t('Maximale tijd met de scooter', 'Maximum time with scooter'),
    walking: t('Maximale looptijd', 'Maximum walking time'),
  },
  maxTravelTimeHeader: t('Maximale reistijd', 'Maximum travel time'),
  maxTravelTimeInfo: t(
    'Kies hoelang je aan het begin en eind van je reis onderweg wilt zijn.',
    'Choose how long the first and last part of your journey may take.',
  ),
  noTransportModes: t('Er moet minimaal 1 vervoersmiddel gekozen worden', 'At least one transport must be selected'),
  occupancy: t('Drukte', 'Occupancy'),
  occupancyInfo: t('Zo druk is het naar verwachting in het voertuig.', 'This is how busy we expect the vehicle to be.'),
  occupancyInfo0: t('Drukte onbekend', 'Occupancy unknown'),
  occupancyInfo1: t('Veel zitplaatsen vrij', 'Many seats available'),
  occupancyInfo3: t('Nog enkele zitplaatsen vrij', 'A few seats available'),
  occupancyInfo4: t('Alleen staanplaatsen', 'Standing room only'),
  occupancyInfo5: t('Erg vol', 'Very full'),
  onlyVelunoTransport: t('Gebruik alleen Veluno lijnen', 'Only use Veluno transport'),
  otherTransportModes: t('Ander vervoer', 'Other transport'),
  preferences: t('Voorkeuren', 'Preferences'),
  shareTransport: {
    bike: t('Deelfiets', 'Shared bike'),
    car: t('Deelauto', 'Shared car'),
  },
  speed: {
    biking: t('Fietssnelheid', 'Speed with bicycle'),
    ebiking: t('Snelheid met de e-bike', 'Speed with e-bike'),
    moped: t('Snelheid met de scooter', 'Speed with scooter'),
    walking: t('Loopsnelheid', 'Walking speed'),
  },
  speedHeader: t('Snelheid lopen en rijden', 'Walking and driving speed'),
  speedInfo: t(
    'Kies hoe snel je bent aan het begin en eind van je reis.',
    'Choose how fast you go on the first and last part of your journey.',
  ),
  start: t('Begin van je reis', 'Start of your journey'),
  transportModes: t('Vervoersmiddelen', 'Means of transport'),
  unit: {
    minutes: t('min', 'min'),
    speed: t('km/u', 'km/h'),
  },
  viaLocation: t('Tussenstop', 'Stopover'),
  yourTransport: t('Eigen vervoer', 'Your own transport'),
};
