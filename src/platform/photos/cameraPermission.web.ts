import type * as Phone from './cameraPermission';

// The browser takes the photo itself, and the page needs no permission for that.

export const checkCameraPermission: typeof Phone.checkCameraPermission = async () => 'granted';

export const askCameraPermission: typeof Phone.askCameraPermission = async () => true;
