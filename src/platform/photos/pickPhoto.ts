import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { fitWithin } from './fitWithin';
import type { PhotoAnswer, PhotoFailure, PhotoSource } from './PhotoAnswer';

/**
 * Lets the traveller choose or take a photo, and gives a copy of at most `longestSide` pixels that the system may
 * clear away: see `keepPhoto`. The camera needs its permission first. Never fails.
 */
export async function pickPhoto(source: PhotoSource, longestSide: number): Promise<PhotoAnswer> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  try {
    const { canceled, assets } = await launch({ mediaTypes: 'images', quality: 1 });
    if (canceled) return { outcome: 'cancelled' };
    return assets[0]?.uri ? await shrink(assets[0], longestSide) : { outcome: 'failed', failure: 'other' };
  } catch (error) {
    return { outcome: 'failed', failure: failureOf(error) };
  }
}

async function shrink(photo: ImagePickerAsset, longestSide: number): Promise<PhotoAnswer> {
  try {
    const { width } = fitWithin(photo, longestSide);
    const picture = await ImageManipulator.manipulate(photo.uri).resize({ width }).renderAsync();
    const { uri } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
    return { outcome: 'picked', address: uri };
  } catch {
    return { outcome: 'failed', failure: 'noPicture' };
  }
}

/** The library's codes differ between the two systems, and are made of the names of its exceptions. */
function failureOf(error: unknown): PhotoFailure {
  const { code = '' } = error as { code?: string };
  if (code.includes('PERMISSION')) return 'permission';
  if (code.includes('MISSING_ACTIVITY')) return 'cameraUnavailable';
  return code.includes('FAILED_TO_READ_IMAGE') ? 'noPicture' : 'other';
}
