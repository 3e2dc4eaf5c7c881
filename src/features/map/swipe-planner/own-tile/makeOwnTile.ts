import type { Coordinate } from '@/app/travel-information/location';
import { locationIdFromCoordinate } from '@/design-system/map/geo/position';
import { keepPhoto } from '@/platform/photos/keptPhotos';
import { uuidV4 } from '@/platform/random/uuidV4';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';

export interface PoiLocation {
  id: string;
  name: string;
  coordinate: Coordinate;
  /** The picked photo, where the picker has left it. */
  imagePath?: string;
}

const photoDirectory = 'touchSwipePlannerPOIs';

/** Moves the photo to where it stays, and fails if it can't. */
export async function makeOwnTile({ id, name, coordinate, imagePath }: PoiLocation): Promise<TouchSwipePoi> {
  const uuid = uuidV4();
  const tile = {
    key: `${id}_${name}_${uuid}`,
    name: { no_translation: name },
    category: 'own-tile',
    ov9292Location: locationIdFromCoordinate(coordinate),
    preloadPosition: 0,
  };
  if (!imagePath) return tile;
  return { ...tile, imageUrl: { no_translation: await keepPhoto(imagePath, photoDirectory, uuid) } };
}
