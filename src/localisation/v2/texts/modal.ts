import { t } from '@/localisation/textPair';

export const modal = {
  editFavoriteLocation: {
    addFavorite: t('Favoriet toevoegen', 'Add favorite'),
    editFavorite: t('Favoriet bewerken', 'Edit favorite'),
    favoriteNameInput: {
      label: t('Naam voor favoriet', 'Name of favorite'),
      placeholder: t('Geef je favoriete locatie een naam', 'Name your favorite location'),
    },
    favoriteType: {
      Attraction: t('Attractie', 'Attraction'),
      Bnb: t('B&B', 'B&B'),
      Home: t('Thuis', 'Home'),
      Hotel: t('Hotel', 'Hotel'),
      Place: t('Adres', 'Address'),
      Station: t('Station', 'Station'),
      Stop: t('Halte', 'Stop'),
      Work: t('Werk', 'Work'),
    },
    favoriteTypeInput: {
      label: t('Kies een afbeelding', 'Pick an icon for your favorite location'),
    },
  },
  editMyRoute: {
    addRoute: t('Route toevoegen', 'Add route'),
    editRoute: t('Route bewerken', 'Edit route'),
    isIdenticalFromTo: t(
      'Je vertrek- en aankomstpunt zijn identiek',
      'Your departure and arrival locations are identical',
    ),
    routeInput: {
      from: {
        accessibilityLabel: t('Zoek het vertrekpunt van je route', 'Find departure location of route'),
        label: t('Waar begint je route?', 'Where does your route start?'),
        placeholder: t('Zoek vertrekpunt', 'Find departure'),
      },
      to: {
        accessibilityLabel: t('Zoek het aankomstpunt van je route', 'Find arrival location of route'),
        label: t('Waar eindigt je route?', 'Where does your route end?'),
        placeholder: t('Zoek aankomstpunt', 'Find arrival'),
      },
    },
  },
  locationRequired: {
    description: t(
      'Voor deze functie hebben we je locatie nodig. Volg de stappen hieronder om je locatie met de app te delen.',
      'Your location is required for this feature to work. Follow the steps below to share your location with the app.',
    ),
    browserSettings: t(
      "In een browser staat dit bij de instellingen van de site: klik op het pictogram links van het adres, sta 'Locatie' toe en laad de pagina opnieuw.",
      "A browser keeps this in the settings of the site: click the icon to the left of the address, allow 'Location' and reload the page.",
    ),
    openAppSettings: t('Open de app-instellingen', 'Open app settings'),
    openLocationSettings: t('Open de locatie-instellingen', 'Open location settings'),
    openPermissionSettings: t("Open 'Rechten'", 'Open permissions'),
    setLocationSettingAndroid: t(
      "Kies 'Alleen toestaan tijdens gebruik van de app'",
      "Select 'Allow only while using the app'",
    ),
    setLocationSettingIOS: t("Kies 'Bij gebruik van app'", "Select 'While Using the App'"),
    openAppSettingsButton: {
      accessibilityLabel: t('Open de app-instellingen', 'Open app settings'),
      text: t('App-instellingen', 'App settings'),
    },
  },
};
