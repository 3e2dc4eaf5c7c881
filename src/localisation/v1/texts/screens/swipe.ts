import { t } from '@/localisation/textPair';

export const swipe = {
  addFavorite: t('Add favorite', 'Add favorite'),
  demo: {
    info1: t('Info1', 'Info1'),
    info2: t('Info2', 'Info2'),
    replay: t('Replay', 'Replay'),
  },
  done: t('Done', 'Done'),
  edit: t('Edit', 'Edit'),
  howItWorks: {
    content: t('Content', 'Content'),
    link: t('Link', 'Link'),
    title: t('Title', 'Title'),
  },
  myLocation: t('My location', 'My location'),
  otherLocation: t('Other location', 'Other location'),
  picker: {
    categories: {
      busstation: t('Busstations', 'Bus stations'),
      conventioncentre: t('Beurs- en congrescentra', 'Exhibition and convention centers'),
      entertainment: t('Entertainment locatie', 'Entertainment location'),
      hospital: t('Ziekenhuizen', 'Hospitals'),
      mainstation: t('Stations', 'Stations'),
      market: t('Markten', 'Markets'),
      museum: t('Musea', 'Museums'),
      musicvenue: t('Poppodia', 'Music venues'),
      other: t('Overig', 'Other'),
      park: t('Parken', 'Parks'),
      parking: t('P+R locaties', 'P+R locations'),
      seaAirport: t('Zee- en luchthavens', 'Sea- and Airports'),
      sport: t('Sportlocaties', 'Sports venues '),
      theatre: t('Theaters', 'Theatres'),
      venue: t('Evenementen locatie', 'Venue'),
    },
    ownTile: {
      header: t('Header', 'Header'),
      name: {
        placeholder: t('Placeholder', 'Placeholder'),
        title: t('Title', 'Title'),
      },
      photo: {
        camera: t('Camera', 'Camera'),
        error: {
          cameraunavailable: t('Geen camera gevonden', 'Camera not found'),
          other: t('Er is een onbekende fout opgetreden.', 'An unknown error has occurred.'),
          permission: t('Geen permissie', 'No permission'),
          title: t('Fout bij toevoegen foto', 'Error adding photo'),
        },
        openPhotosButton: t('Open photos button', 'Open photos button'),
        photoGallery: t('Photo gallery', 'Photo gallery'),
        title: t('Title', 'Title'),
        titleOptional: t('Title optional', 'Title optional'),
      },
      remove: t('Remove', 'Remove'),
      title: {
        add: t('Add', 'Add'),
        change: t('Change', 'Change'),
      },
    },
    title: t('Title', 'Title'),
  },
  title: t('Title', 'Title'),
};
