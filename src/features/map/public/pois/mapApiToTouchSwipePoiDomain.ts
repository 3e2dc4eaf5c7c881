/*
 * Turns a CMS entry that holds all languages into a tile of the swipe planner. Dutch is the base:
 * its name, picture and other required values have to be there, while English falls back on it.
 * The entry only links to its pictures, so they are looked up by id among the assets.
 */
import type { CmsEntity } from '@/app/cms/cmsPage';
import { pictureUrl } from '@/app/cms/pictureUrl';
import type { TouchSwipePoi } from './TouchSwipePoi';

type ByLanguage<Value> = { nl?: Value; en?: Value };
type AssetLink = { sys: { id?: string } };

export interface TouchSwipePoiDto {
  key?: ByLanguage<string>;
  name?: ByLanguage<string>;
  image?: ByLanguage<AssetLink>;
  category?: ByLanguage<string>;
  ov9292Location?: ByLanguage<string>;
  preloadPosition?: ByLanguage<string>;
}

export interface LocalisedAssetDto {
  sys: { id: string };
  fields: { file?: ByLanguage<{ url?: string }> };
}

/** How the editors name the slots of the board, by slot. */
const slotNames = [
  'Rij 1, groot',
  'Rij 2, klein',
  'Rij 1, klein',
  'Rij 2, groot',
  'Rij 3, links',
  'Rij 3, midden',
  'Rij 3, rechts',
  'Rij 4, links',
  'Rij 4, midden',
  'Rij 4, rechts',
];

/**
 * The slot is the index in `slotNames`, so the order of that array matters: 'Rij 1, klein' gives
 * 2. A name that is absent or not in it gives -1.
 */
export function mapApiToTouchSwipePoiDomain(
  assets: readonly LocalisedAssetDto[],
  { fields }: CmsEntity<TouchSwipePoiDto>,
): TouchSwipePoi {
  const name = required('name', fields.name?.nl);
  return {
    key: required('key', fields.key?.nl),
    name: { nl: name, en: fields.name?.en || name },
    imageUrl: mapImage(assets, fields.image),
    category: required('category', fields.category?.nl),
    ov9292Location: required('ov9292Location', fields.ov9292Location?.nl),
    preloadPosition: slotNames.indexOf(fields.preloadPosition?.nl ?? ''),
  };
}

function mapImage(assets: readonly LocalisedAssetDto[], image: TouchSwipePoiDto['image']) {
  const fileOf = (id?: string) => assets.find(({ sys }) => sys.id === id)?.fields.file;
  const dutch = fileOf(image?.nl?.sys.id);
  // Without an English link the Dutch asset serves, and its English file is still preferred below.
  // A link to an asset that isn't in the list throws instead of falling back.
  const english = image?.en?.sys.id ? fileOf(image.en.sys.id) : dutch;
  return {
    nl: pictureUrl(required('image', dutch?.nl?.url)),
    en: pictureUrl(required('image', english?.en?.url || english?.nl?.url)),
  };
}

function required(property: string, value: string | undefined): string {
  // Only undefined counts as absent; a blank text passes.
  if (value === undefined) throw new Error(`Error mapping TouchSwipePoi: ${property} property is absent`);
  return value;
}
