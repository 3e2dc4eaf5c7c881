import { t } from '@/localisation/textPair';

export const map = {
  applyFilters: t('Apply filters', 'Apply filters'),
  filter: t('Filter', 'Filter'),
  filteroptions: {
    AVM: t('A v m', 'A v m'),
    avms: t('Avms', 'Avms'),
    mapPoiTypes: {
      AVM: t('Gele ophaal- en oplaadautomaat', 'Yellow add value machine'),
      serviceAndTickets: t('Service & tickets balie', 'Service & Tickets kiosk'),
      servicePoint: t('Servicepunt', 'Service point'),
      vendingMachineFull: t('Verkoop- en oplaadautomaat', 'Ticket Vending machine'),
      vendingMachineLight: t('Verkoop- en oplaadautomaat (cashloos)', 'Ticket Vending machine (no cash)'),
    },
    serviceAndTickets: t('Service and tickets', 'Service and tickets'),
    servicePoint: t('Service point', 'Service point'),
    servicePoints: t('Service points', 'Service points'),
    vendingMachineFull: t('Vending machine full', 'Vending machine full'),
    vendingMachineLight: t('Vending machine light', 'Vending machine light'),
    vendingMachines: t('Vending machines', 'Vending machines'),
  },
  filters: {
    maas: t('Maas', 'Maas'),
    maasDescription: t('Maas description', 'Maas description'),
    public: t('Public', 'Public'),
    publicDescription: t('Public description', 'Public description'),
  },
  pointOfInterests: {
    header: t('Header', 'Header'),
    subText: t('Sub text', 'Sub text'),
  },
  title: t('Title', 'Title'),
  transport: {
    header: t('Header', 'Header'),
    subText: t('Sub text', 'Sub text'),
  },
  VELUNO: {
    servicepoints: t('Servicepoints', 'Servicepoints'),
  },
};
