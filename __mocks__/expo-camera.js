// A test finds the native view "CameraView" and sends it `barcodeScanned`.
const permitted = { granted: true, status: 'granted', canAskAgain: true };
const Camera = {
  getCameraPermissionsAsync: jest.fn(async () => permitted),
  requestCameraPermissionsAsync: jest.fn(async () => permitted),
};

module.exports = {
  Camera,
  CameraView: 'CameraView',
  useCameraPermissions: () => [permitted, Camera.requestCameraPermissionsAsync, Camera.getCameraPermissionsAsync],
};
