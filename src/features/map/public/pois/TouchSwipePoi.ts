import { i18n } from '@/localisation/v1/i18n';
import { fileUrlPrefix } from '@/platform/photos/fileUrlPrefix';
import { keptPhotoAddress } from '@/platform/photos/keptPhotos';

/** The CMS writes in both languages; the traveller in one. */
type TranslatableField = { nl: string; en: string } | { no_translation: string };

/** A picture tile of the swipe planner. */
export interface TouchSwipePoi {
  /** Stays the same when the CMS changes the rest. */
  key: string;
  name: TranslatableField;
  imageUrl?: TranslatableField;
  category: string;
  /** What the journey planner knows the place by. */
  ov9292Location: string;
  /** The tile's slot when the board is first filled; -1 for none. */
  preloadPosition: number;
}

function isUntranslatedField(field: TranslatableField): field is { no_translation: string } {
  return 'no_translation' in field;
}

export function getName(poi: TouchSwipePoi): string {
  return read(poi.name);
}

/** Whatever the traveller's language, the travel-information office knows places by their Dutch names. */
export function getDutchName({ name }: TouchSwipePoi): string {
  return isUntranslatedField(name) ? name.no_translation : name.nl;
}

/** `height` is in pixels, and counts for pictures of the CMS alone. */
export function getImageUrl(poi: TouchSwipePoi, height = 400): string | undefined {
  if (!poi.imageUrl) return undefined;
  const address = read(poi.imageUrl);
  if (address.startsWith('data')) return address;
  return address.startsWith(fileUrlPrefix) ? keptPhotoAddress(address) : `${address}?h=${height}`;
}

/** The file on this device that the tile shows, if any. */
export function getKeptPhoto({ imageUrl }: TouchSwipePoi): string | undefined {
  const address = imageUrl && read(imageUrl);
  return address?.startsWith(fileUrlPrefix) ? address : undefined;
}

function read(field: TranslatableField): string {
  return isUntranslatedField(field) ? field.no_translation : field[i18n.getLanguage()];
}
