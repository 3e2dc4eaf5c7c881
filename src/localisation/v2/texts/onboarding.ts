import { t } from '@/localisation/textPair';

export const onboarding = {
  skipOnboarding: t('Overslaan', 'Skip'),
  step: t('Stap {{step}} van {{totalSteps}}', 'Step {{step}} of {{totalSteps}}'),
  buyTickets: {
    markdown: t(
      `# Koop je tickets in de app
- OV-tickets, ook voor groepen
- Entreetickets voor musea en attracties`,
      `# Buy your tickets in the app
- Public transport tickets, also for groups
- Entrance tickets for museums and attractions`,
    ),
  },
  departureTimes: {
    markdown: t(
      `# Actuele vertrektijden
- Bewaar je favoriete haltes voor de volgende keer
- Zie waar je bus of tram op dit moment rijdt`,
      `# Live departure times
- Save your favorite stops for next time
- See where your bus or tram is right now`,
    ),
  },
  OVPay: {
    markdown: t(
      `# Reizen met OVpay
- Koppel je betaalpassen aan de app
- Bekijk je reizen met Veluno en declareer ze`,
      `# Travel with OVpay
- Link your payment cards to the app
- View and claim the journeys you make with Veluno`,
    ),
  },
  pingel: {
    markdown: t(
      `# Een Pingel bij een storing op je route
- Kies je favoriete lijnen
- Kies de dagen en tijden waarop je reist`,
      `# An alert when your route is disrupted
- Choose your favorite lines
- Choose the days and times you travel`,
    ),
  },
  planJourney: {
    markdown: t(
      `# Plan snel je reis
- Met alle bussen, trams, metro's en treinen van het land
- Van deur tot deur, ook met deelvervoer`,
      `# Plan your journey in no time
- With every bus, tram, metro and train in the country
- Door to door, with shared transport if you like`,
    ),
  },
  welcome: {
    markdown: t(
      `# Welkom in de Veluno-app
Klik even door en ontdek hoe Veluno je onderweg helpt.`,
      `# Welcome to the Veluno app
Tap through and see how Veluno helps you on your way.`,
    ),
  },
};
