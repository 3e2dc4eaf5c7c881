import { t } from '@/localisation/textPair';

export const modal = {
  editFavoriteLocation: {
    addFavorite: t('addFavorite', 'addFavorite'),
    editFavorite: t('editFavorite', 'editFavorite'),
    favoriteNameInput: {
      label: t('label', 'label'),
      placeholder: t('placeholder', 'placeholder'),
    },
    favoriteType: {
      Attraction: t('Attraction', 'Attraction'),
      Bnb: t('Bnb', 'Bnb'),
      Home: t('Home', 'Home'),
      Hotel: t('Hotel', 'Hotel'),
      Place: t('Place', 'Place'),
      Station: t('Station', 'Station'),
      Stop: t('Stop', 'Stop'),
      Work: t('Work', 'Work'),
    },
    favoriteTypeInput: {
      label: t('label', 'label'),
    },
  },
  editMyRoute: {
    addRoute: t('addRoute', 'addRoute'),
    editRoute: t('editRoute', 'editRoute'),
    isIdenticalFromTo: t(
      'Je vertrek- en aankomstpunt zijn identiek',
      'Your departure and arrival locations are identical',
    ),
    routeInput: {
      from: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
        label: t('label', 'label'),
        placeholder: t('placeholder', 'placeholder'),
      },
      to: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
        label: t('label', 'label'),
        placeholder: t('placeholder', 'placeholder'),
      },
    },
  },
  locationRequired: {
    description: t('description', 'description'),
    openAppSettings: t('openAppSettings', 'openAppSettings'),
    openLocationSettings: t('openLocationSettings', 'openLocationSettings'),
    openPermissionSettings: t('openPermissionSettings', 'openPermissionSettings'),
    setLocationSettingAndroid: t('setLocationSettingAndroid', 'setLocationSettingAndroid'),
    setLocationSettingIOS: t('setLocationSettingIOS', 'setLocationSettingIOS'),
    openAppSettingsButton: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      text: t('text', 'text'),
    },
  },
};
