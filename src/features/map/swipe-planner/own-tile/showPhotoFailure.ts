/*
 * Shows why a photo could not be had.
 */
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { PhotoFailure } from '@/platform/photos/PhotoAnswer';

export function showPhotoFailure(failure: PhotoFailure): void {
  const texts = i18n.screens.swipe.picker.ownTile.photo.error;
  // The other failures are named exactly like their texts; this one differs in its capital.
  showAlert(texts.title, failure === 'cameraUnavailable' ? texts.cameraunavailable : texts[failure]);
}
