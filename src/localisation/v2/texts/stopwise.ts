/*
 * Holds the Dutch and English wording for the stop accessibility texts as one nested object. Each
 * leaf is the result of a `t` call that takes the Dutch text first and the English text second, so
 * swapping the arguments would put the wrong language in each slot. The calls run once, when the
 * module is first loaded, and no measurement or travel profile is read here. The code that uses a
 * text has to choose the branch that fits the situation, such as too high, equal or unknown, and
 * supply the numbers for the `{{...}}` placeholders, which are still literal text at this point.
 */
import { t } from '@/localisation/textPair';

/**
 * Placeholder names must stay identical in both languages of a pair and match what the caller
 * supplies. Texts with `{{difference}}` state the direction in words, so they need a positive
 * amount: with a limit of 5 cm and a kerb of 7 cm, `kerbTooHigh` with 2 reads "2 cm higher", while
 * -2 would contradict itself. An exact match has no difference to report, so the `Equal` texts
 * take the measured `{{value}}` instead. The `unknown` texts carry no placeholder because there is
 * no number to show. Keys are case-sensitive, and those under `platform` start with a capital,
 * unlike the other groups.
 */
export const stopwise = {
  backToQuays: t('Terug naar alle haltes', 'Back to all stops'),
  direction: t('Vertrekrichting', 'Departure direction'),
  compassDirection: {
    east: t('Oost', 'East'),
    north: t('Noord', 'North'),
    northEast: t('Noordoost', 'Northeast'),
    northWest: t('Noordwest', 'Northwest'),
    south: t('Zuid', 'South'),
    southEast: t('Zuidoost', 'Southeast'),
    southWest: t('Zuidwest', 'Southwest'),
    west: t('West', 'West'),
  },
  quayTitle: t('Toegankelijkheid van de halte', 'Accessibility of the stop'),
  explanationModal: {
    notAvailable: t('Inhoud niet beschikbaar', 'Content not available'),
    title: t('Toegankelijkheid', 'Accessibility'),
  },
  platform: {
    Bus: t('Busperron', 'Bus platform'),
    Metro: t('Metroperron', 'Metro platform'),
    Tram: t('Tramperron', 'Tram platform'),
    Unknown: t('Perron', 'Platform'),
  },
  quayAccessibility: {
    accessibility: t('Totaalscore toegankelijkheid', 'Total score accessibility'),
    directionOnMap: t('Zie de vertrekrichting op de kaart', 'See the departure direction on the map'),
    noAccessibilityRating: t('Geen toegankelijkheidsscore', 'No accessibility score'),
    noQuaysError: t(
      'Er ging iets mis bij het ophalen van de toegankelijkheidsinformatie voor deze halte. Probeer het later opnieuw.',
      'Something went wrong when collecting accessibility information for this stop. Try again later.',
    ),
    noQuaysFound: t(
      'Voor deze halte is geen toegankelijkheidsinformatie beschikbaar. Deze informatie is alleen beschikbaar voor de meeste haltes binnen het Veluno vervoersgebied.',
      'No accessibility information is available for this stop. This information is only available for most stops within the Veluno transport area.',
    ),
    trainsError: t(
      'Voor treinstations is helaas geen toegankelijkheidsinformatie beschikbaar.',
      'Unfortunately there is no accessibility data available for train platforms.',
    ),
    feedback: {
      button: {
        text: t('Geef feedback op deze halte-informatie', 'Give feedback on the information of this stop'),
      },
      whatsApp: {
        error: t(
          'Helaas kunnen we je WhatsApp-applicatie niet openen. Neem contact op met de klantenservice om onjuiste halteinformatie te melden.',
          'Unfortunately we are unable to open your WhatsApp application. Please contact customer support to report the incorrect stop information.',
        ),
        initialText: t(
          'Melding incorrecte toegankelijkheidsinformatie halte',
          'Report of incorrect accessibility information displayed for stop',
        ),
        quayId: t('halte-id', 'stop id'),
      },
    },
    noAccessibilityRatingReason: {
      isFerry: t(
        'Voor veerponten is helaas geen toegankelijkheidsinformatie beschikbaar.',
        'Unfortunately there is no accessibility data available for ferries.',
      ),
      isTrain: t(
        'Voor treinperrons is helaas geen toegankelijkheidsinformatie beschikbaar.',
        'Unfortunately there is no accessibility data available for train platforms.',
      ),
      noInformation: t(
        'Voor deze halte is helaas nog geen toegankelijkheidsinformatie beschikbaar.',
        'Unfortunately there is no accessibility data available for this stop yet.',
      ),
    },
    quayHeight: {
      hasAccessRoute: t(
        'De halte is toegankelijk vanuit de omgeving.',
        'The stop is accessible from the surroundings.',
      ),
      hasLift: t(
        "Lift aanwezig. Bekijk 'Storingen' om te zien of er geen actuele storingen aan de lift zijn.",
        "Elevator available. Check 'Disruptions' to see if there are no current malfunctions. ",
      ),
      hasQuayRamp: t('Hellingbaan aanwezig.', 'A ramp to get onto the stop is available.'),
      isStreetLevel: t('Deze halte is gelijkvloers met de omgeving.', 'This stop is at street level.'),
      kerbEqual: t(
        'De hoogste drempel op de halte is {{value}} cm, gelijk aan wat je hebt ingesteld.',
        'The highest kerb on the stop is {{value}} cm, equal to what you specified in your travel profile.',
      ),
      kerbLowEnough: t(
        'De halte is laag genoeg, {{difference}} cm lager dan je hebt ingesteld.',
        'The stop is low enough, {{difference}} cm lower than what you specified in your travel profile.',
      ),
      kerbTooHigh: t(
        'De halte is {{difference}} cm hoger dan je hebt ingesteld. ',
        'The stop is {{difference}} cm higher than what you specified in your travel profile.',
      ),
      noMaxHeight: t(
        'De hoogste drempel op de halte is {{value}} cm. In je reisprofiel heb je aangegeven dat de hoogte niet uitmaakt.',
        'The highest threshold on the stop is {{value}} cm. According to your travel profile, the height does not matter.',
      ),
      openDisruptions: t('Open storingen', 'Open disruptions'),
      title: t('Op de halte komen', 'Getting onto the stop'),
      unknownKerbHeight: t('De hoogte van de halte is onbekend.', 'The height of the stop is unknown.'),
      unknownKerbHeightNoMax: t(
        'De hoogte van de halte is onbekend. In je reisprofiel heb je aangegeven dat de hoogte niet uitmaakt.',
        'The height of the stop is unknown. According to your travel profile, the height does not matter.',
      ),
    },
    quayWidth: {
      isFerry: t(
        'Bij een veerpont is er altijd genoeg ruimte om in te stappen.',
        'There is always enough room to board a ferry.',
      ),
      title: t('Breedte van de halte', 'Stop width'),
      tooNarrow: t(
        'De halte is {{difference}} cm smaller dan je hebt ingesteld.',
        'The stop is {{difference}} cm narrower than what you specified in your travel profile.',
      ),
      unknownWidth: t(
        'De breedte van de smalste doorgang op de halte is onbekend.',
        'The narrowest passage width is unknown.',
      ),
      wideEnough: t(
        'De halte is breed genoeg, {{difference}} cm breder dan je hebt ingesteld.',
        'The stop is wide enough, {{difference}} cm wider than what you specified in your travel profile.',
      ),
      widthEqual: t(
        'De smalste doorgang op de halte is {{value}} cm, gelijk aan wat je hebt ingesteld.',
        `The narrowest passage on the stop is {{value}} cm, equal to what you specified in your travel profile.
`,
      ),
    },
    ramp: {
      rampNotNeeded: t(
        'Het voertuig is beter toegankelijk zonder oprijplank.',
        'The vehicle is more accessible without ramp usage.',
      ),
      useRamp: t('Maak gebruik van de oprijplank.', 'Use the ramp to get into the vehicle.'),
    },
    rampHeight: {
      isFerryMetroTrain: t(
        "Bij veerponten, metro's en treinen gebruik je geen oprijplank.",
        'Ferries, metros and trains are boarded without a ramp.',
      ),
      isMetroTrain: t(
        "Bij metro's en treinen gebruik je geen oprijplank.",
        'Metros and trains are boarded without a ramp.',
      ),
      stepEqual: t(
        'De hoogte tot het voertuig is geschikt om de oprijplank te gebruiken, namelijk {{value}} cm hoog.',
        'The height between the platform and the vehicle is {{value}} cm, suitable for using the ramp with your specified mobility aid.',
      ),
      stepLowEnough: t(
        'De hoogte tot het voertuig is laag genoeg om de oprijplank te gebruiken, {{difference}} cm lager dan nodig voor jouw ingestelde hulpmiddel.',
        'The height between the platform and the vehicle is low enough to use the ramp, {{difference}} cm lower than required for your specified mobility aid.',
      ),
      stepTooHigh: t(
        'De hoogte tot het voertuig is {{difference}} cm te hoog om de oprijplank te gebruiken met jouw ingestelde hulpmiddel. ',
        'The height between the platform and the vehicle is {{difference}} cm too high to use the ramp with your specified mobility aid.',
      ),
      title: t('Haltehoogte voor oprijplank', 'Stop height for ramp'),
      undefinedMobilityAid: t(
        "Je hebt geen hulpmiddel ingesteld. Dit is nodig om te berekenen hoe hoog de halte moet zijn. Ga naar 'Stopmaat' in het menu om dit in te stellen.",
        "You have not specified which mobility aid you are using, which is needed to calculate the minimum height of the stop. Please head to 'Virtual stop assistance' to configure your travel profile.",
      ),
      unknownKerbHeight: t('De hoogte van de halte is onbekend.', 'The height of the stop is unknown.'),
      unknownTransportMode: t(
        'Er is geen hoogte vastgesteld voor het voertuig bij deze halte.',
        'No height was specified for the vehicle at this stop.',
      ),
    },
    rampWidth: {
      isFerryMetroTrain: t(
        "Bij veerponten, metro's en treinen gebruik je geen oprijplank.",
        'Ferries, metros and trains are boarded without a ramp.',
      ),
      isMetroTrain: t(
        "Bij metro's en treinen gebruik je geen oprijplank.",
        'Metros and trains are boarded without a ramp.',
      ),
      title: t('Haltebreedte voor oprijplank', 'Stop width for ramp'),
      tooNarrow: t(
        'De halte is {{difference}} cm te smal om de oprijplank goed te kunnen gebruiken.',
        'The stop is {{difference}} cm too narrow to use the ramp.',
      ),
      unknownWidth: t(
        'Het is onbekend of de halte breed genoeg is voor het gebruik van de oprijplank. ',
        'It is unknown whether the stop is wide enough to use the ramp.',
      ),
      wideEnough: t(
        'De halte is breed genoeg voor de oprijplank, {{difference}} cm breder dan nodig. ',
        'The stop is wide enough to use the ramp, {{difference}} cm wider than required.',
      ),
      widthEqual: t(
        'De halte is breed genoeg voor het gebruik van de oprijplank, namelijk {{value}} cm breed.',
        'The stop is wide enough to use the ramp, namely {{value}} cm wide.',
      ),
    },
    scoreIcon: {
      accessibilityLabel: t(
        ' Toegankelijkheidsscore {{score}}, selecteer voor details',
        'Accessibility score {{score}}, select for more details',
      ),
      inWords: t('Toegankelijkheidsscore {{score}} van {{best}}', 'Accessibility score {{score}} out of {{best}}'),
      suitsProfile: t('Deze halte past bij je reisprofiel.', 'This stop suits your travel profile.'),
    },
    simpleRatingReason: {
      isFerry: t(
        'Veerponten zijn toegankelijk met een rolstoel, scootmobiel of andere hulpmiddelen.',
        'Ferries are accessible with a wheelchair, mobility scooter or other aids.',
      ),
      isMetro: t(
        "Metro's zijn toegankelijk met een rolstoel, scootmobiel of andere hulpmiddelen. Bekijk 'Storingen' om te zien of er geen actuele storingen aan de lift zijn.",
        "Metros are accessible with a wheelchair, mobility scooter or other mobility aids. Check 'Disruptions' to see if there are no current elevator malfunctions.",
      ),
    },
    vehicleHeight: {
      isFerryMetroTrain: t(
        "Voor veerponten, metro's en treinen is geen instaphoogte vastgesteld.",
        'No step height was specified for ferries, metros and trains.',
      ),
      isMetroTrain: t(
        "Voor metro's en treinen is geen instaphoogte vastgesteld.",
        'No step height was specified for metros and trains.',
      ),
      noMaxHeight: t(
        'De instaphoogte tot het voertuig is {{value}} cm. In je reisprofiel heb je ingesteld dat de hoogte niet uitmaakt.',
        'The step height into the vehicle is {{value}} cm. According to your travel profile, the height does not matter.',
      ),
      stepEqual: t(
        'De instaphoogte tot het voertuig is {{value}} cm en is gelijk aan wat je hebt ingesteld.',
        'The step height to the vehicle is {{value}} cm, equal to what you specified in your travel profile.',
      ),
      stepLowEnough: t(
        'De instaphoogte tot het voertuig is laag genoeg, {{difference}} cm lager dan je hebt ingesteld.',
        'The step height to the vehicle is low enough, {{difference}} cm below the maximum height from your travel profile.',
      ),
      stepTooHigh: t(
        'De instaphoogte tot het voertuig is {{difference}} cm hoger dan je hebt ingesteld.',
        'The step height to the vehicle is {{difference}} cm higher than your travel profile allows.',
      ),
      title: t('Instaphoogte tot het voertuig', 'Step height into the vehicle'),
      unknownKerbHeight: t(
        'De instaphoogte tot het voertuig is onbekend.',
        'The step height into the vehicle is unknown.',
      ),
      unknownKerbHeightNoMax: t(
        'De instaphoogte tot het voertuig is onbekend. In je reisprofiel heb je ingesteld dat de hoogte niet uitmaakt.',
        'The step height into the vehicle is unknown. According to your travel profile, the height does not matter.',
      ),
      unknownTransportMode: t(
        'Er is geen hoogte vastgesteld voor het voertuig bij deze halte.',
        'No height was specified for the vehicle at this stop.',
      ),
    },
  },
};
