/*
 * Offers two ways to a photo, which both end in `pick`. The library opens at once, while the
 * camera first goes through `requestPermission`. A picked photo's address goes up to the parent,
 * and a failure is shown in an alert. The warning follows the permission's state, so it can appear
 * before any tap when the camera is already blocked.
 */
import { View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { i18n } from '@/localisation/v1/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import type { PhotoSource } from '@/platform/photos/PhotoAnswer';
import { pickPhoto } from '@/platform/photos/pickPhoto';
import { CameraPermissionWarning } from './CameraPermissionWarning';
import { showPhotoFailure } from './showPhotoFailure';
import { useRequestPermission } from './useRequestPermission';

export function AddImageButtons({ setPickedImagePath }: { setPickedImagePath(address: string): void }) {
  const { state, requestPermission } = useRequestPermission('camera');
  const { photoGallery, camera } = i18n.screens.swipe.picker.ownTile.photo;

  async function pick(source: PhotoSource) {
    // No tile is wider than half the window.
    const { windowWidth, windowScale } = deviceDimensions();
    // The limit is in pixels: a window 390 wide at scale 3 gives 585.
    const answer = await pickPhoto(source, Math.round((windowWidth * windowScale) / 2));
    // An outcome other than these two changes nothing, so an earlier photo stays.
    if (answer.outcome === 'picked') setPickedImagePath(answer.address);
    if (answer.outcome === 'failed') showPhotoFailure(answer.failure);
  }

  async function takePhoto() {
    // Uses the returned answer, as `state` in this closure is still the one from before the
    // question. While a check or question is running the answer is 'busy', and the tap does
    // nothing.
    if ((await requestPermission()) === 'granted') await pick('camera');
  }

  return (
    <View>
      <View style={[flexStyles.row, flexStyles.wrap, flexStyles.gap8]}>
        <TextButton
          variant="secondary"
          iconLeft={Icons.image}
          text={photoGallery}
          onPress={() => pick('library')}
          style={flexStyles.grow1}
          testID="openPhotosButton"
        />
        <TextButton
          variant="secondary"
          iconLeft={Icons.camera}
          text={camera}
          onPress={takePhoto}
          style={flexStyles.grow1}
          testID="openCameraButton"
        />
      </View>
      {state === 'referToSystemSettings' && <CameraPermissionWarning />}
    </View>
  );
}
