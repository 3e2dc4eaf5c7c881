import { t } from '@/localisation/textPair';

export const components = {
  dropdown: {
    backdrop: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
  },
  occupancy: {
    occupancy: t('occupancy', 'occupancy'),
    description: {
      average: t('average', 'average'),
      calm: t('calm', 'calm'),
      crowded: t('crowded', 'crowded'),
      empty: t('empty', 'empty'),
      full: t('full', 'full'),
      unknown: t('unknown', 'unknown'),
    },
  },
  textInput: {
    clearButton: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
  },
};
