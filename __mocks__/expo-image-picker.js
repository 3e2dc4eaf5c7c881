const { File, Paths } = require('expo-file-system');

const permitted = { granted: true, status: 'granted', canAskAgain: true };

async function pickPhoto() {
  const file = new File(Paths.cache, 'photo.jpg');
  file.write('a photo');
  return { canceled: false, assets: [{ uri: file.uri, fileName: file.name, width: 4000, height: 3000 }] };
}

module.exports = {
  ...jest.requireActual('expo-image-picker/src/ImagePicker.types'),
  getCameraPermissionsAsync: jest.fn(async () => permitted),
  requestCameraPermissionsAsync: jest.fn(async () => permitted),
  launchCameraAsync: jest.fn(pickPhoto),
  launchImageLibraryAsync: jest.fn(pickPhoto),
};
