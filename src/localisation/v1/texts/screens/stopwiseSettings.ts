import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const stopwiseSettings = {
  accessibilitySwitch: t('Toon mijn persoonlijke Stopmaat', 'Use virtual stop assistance'),
  description: t(
    'Pas de instellingen aan op jouw persoonlijke reissituatie.',
    'Configure the settings to your personal travel situation.',
  ),
  disabledDescription: t(
    'Zet je Stopmaat aan voor een reis afgestemd op jouw situatie. Stel je persoonlijke reisvoorkeuren in en zie direct op de kaart welke haltes voor jou toegankelijk zijn en welke niet. ',
    'Turn on the Virtual stop assistance for a journey tailored to your situation. Configure your personal travel preferences and immediately see on the map which stops are accessible to you and which are not.',
  ),
  mapButton: t('Bekijk toegankelijkheid haltes', 'Visit accessibility map'),
  mobilityAidDescription: t(
    'Pas de standaardwaarden aan die op jouw situatie van toepassing zijn als je reist',
    'Configure the default values to fit your situation when you travel',
  ),
  mobilityAidText: {
    electricWheelchair: t('met een elektrische rolstoel', 'with an electric wheelchair'),
    manualWheelchair: t('met een handrolstoel', 'with a manual wheelchair'),
    mobilityScooter: t('met een scootmobiel', 'with a mobility scooter'),
    noAid: t('zonder hulpmiddel', 'without mobility aid'),
    walker: t('met een rollator', 'with a walker'),
    walkingStick: t('met een wandelstok of krukken', 'with a walking stick or crutches'),
  },
  mobilityAidTitle: t('Reis je met een hulpmiddel?', 'Do you travel using a mobility aid?'),
  neededWidthExplanation: t(
    'Geef hier de breedte op die je nodig hebt om je goed en makkelijk over de halte te kunnen bewegen. Dit kan meer zijn dan de breedte van je eventuele hulpmiddel.',
    'Choose the width you need to comfortably move across a stop. This may be more than the actual width of your mobility aid, if you use one.',
  ),
  neededWidthMoreInformation: t(
    `Een scootmobiel mag mee in de tram en metro als hij maximaal 70 cm breed is en er plek is. In de bus mag hij niet mee. [Meer over toegankelijk reizen](${outside.accessibleTravel.nl}) `,
    `You can take a mobility scooter on the tram and metro if it is at most 70 cm wide and there is room. It is not allowed on the bus. [More about accessible travel](${outside.accessibleTravel.en})`,
  ),
  neededWidthNoValueError: t('Dit veld mag niet leeg zijn.', 'This field is required.'),
  neededWidthPlaceholder: t('Bijvoorbeeld 60', 'For example 60'),
  neededWidthTooBigError: t(
    'De benodigde breedte mag maximaal 150cm zijn.',
    'The needed width should be 150 cm or less.',
  ),
  neededWithCentimeter: t('centimeter', 'centimeters'),
  neededWithTitle: t('Hoeveel breedte heb je nodig?', 'How much width do you need?'),
  stepHeights: {
    any: t('Hoogte maakt niet uit', 'Height does not matter'),
    cm10: t('10 cm', '10 cm'),
    cm15: t('15 cm', '15 cm'),
    cm2: t('2 cm', '2 cm'),
    cm5: t('5 cm', '5 cm'),
  },
  stepHeightTitle: t(
    'Hoe hoog mag een drempel of de hoogte tot een voertuig maximaal zijn?',
    'What is the maximum height a kerb or the entry into a vehicle can be?',
  ),
  title: t('Mijn Stopmaat instellen', 'Virtual stop assistance configuration'),
  useRampNo: t('Nee', 'No'),
  useRampTitle: t(
    'Wil je gebruikmaken van een oprijplank bij hogere drempels?',
    'Would you like to use a ramp for higher kerbs?',
  ),
  useRampYes: t('Ja', 'Yes'),
};
