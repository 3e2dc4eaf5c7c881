import { t } from '@/localisation/textPair';

export const map = {
  applyFilters: t('Filters toepassen', 'Apply filters'),
  filter: t('Filteren', 'Filter'),
  filteroptions: {
    AVM: t('Ophaal- en oplaadautomaat van Veluno', 'Veluno add value machine'),
    avms: t('Ophaal- en oplaadautomaten van Veluno', 'Veluno add value machines'),
    mapPoiTypes: {
      AVM: t('Gele ophaal- en oplaadautomaat', 'Yellow add value machine'),
      serviceAndTickets: t('Service & tickets balie', 'Service & Tickets kiosk'),
      servicePoint: t('Servicepunt', 'Service point'),
      vendingMachineFull: t('Verkoop- en oplaadautomaat', 'Ticket Vending machine'),
      vendingMachineLight: t('Verkoop- en oplaadautomaat (cashloos)', 'Ticket Vending machine (no cash)'),
    },
    serviceAndTickets: t('Service & Tickets-balie van Veluno', 'Veluno Service & Tickets desk'),
    servicePoint: t('Servicepunt van Veluno', 'Veluno service point'),
    servicePoints: t('Servicepunten van Veluno', 'Veluno service points'),
    vendingMachineFull: t('Verkoop- en oplaadautomaat van Veluno', 'Veluno ticket machine'),
    vendingMachineLight: t('Verkoop- en oplaadautomaat van Veluno (cashloos)', 'Veluno ticket machine (no cash)'),
    vendingMachines: t('Verkoop- en oplaadautomaten van Veluno', 'Veluno ticket machines'),
  },
  filters: {
    maas: t('Deelvervoer', 'Shared mobility'),
    maasDescription: t("Deelfietsen, deelscooters en deelauto's", 'Shared bikes, shared scooters and shared cars'),
    public: t('Openbaar vervoer', 'Public transport'),
    publicDescription: t('Haltes en stations', 'Stops and stations'),
  },
  pointOfInterests: {
    header: t('Servicepunten van Veluno', 'Veluno service points'),
    subText: t('Voor tickets, opladen en hulp', 'For tickets, top-ups and help'),
  },
  title: t('Kaart', 'Map'),
  transport: {
    header: t('Vervoer', 'Transport'),
    subText: t('Kies wat je op de kaart wilt zien', 'Choose what you want to see on the map'),
  },
  VELUNO: {
    servicepoints: t('Servicepunten van Veluno', 'Veluno service points'),
  },
};
