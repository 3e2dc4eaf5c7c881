import { t } from '@/localisation/textPair';

export const components = {
  dragHandle: {
    position: t('Plaats {{position}} van {{count}}', 'Position {{position}} of {{count}}'),
  },
  datePicker: {
    accessibilityLabel: t('Kies een datum', 'Choose a date'),
  },
  dropdown: {
    backdrop: {
      accessibilityLabel: t('Keuzemenu sluiten', 'Close dropdown'),
    },
  },
  occupancy: {
    occupancy: t('Bezetting', 'Occupancy'),
    description: {
      average: t('gemiddeld', 'average'),
      calm: t('rustig', 'calm'),
      crowded: t('druk', 'crowded'),
      empty: t('leeg', 'empty'),
      full: t('vol', 'full'),
      unknown: t('onbekend', 'unknown'),
    },
  },
  sheetGrip: {
    accessibilityLabel: t('Paneel hoger of lager', 'Panel higher or lower'),
  },
  textInput: {
    clearButton: {
      accessibilityLabel: t('Maak veld leeg', 'Empty field'),
    },
  },
};
