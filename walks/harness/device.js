// The native side of a phone, beyond what jest.setup.js and __mocks__ have. Nothing of the app itself stands in.
const { AppState, DeviceEventEmitter, Linking, NativeModules } = require('react-native');

// React tells the developer tools of every change that it has drawn: only then is there anything to lay out anew.
global.drawnChanges = 0;
Object.assign(global.__REACT_DEVTOOLS_GLOBAL_HOOK__, {
  isDisabled: false,
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: () => void global.drawnChanges++,
  onCommitFiberUnmount() {},
});

jest.unmock('@/platform/server-origin/serverOrigin');
jest.unmock('react-native-maps');
require('react-native-gesture-handler/jestSetup');

AppState.currentState = 'active';
Linking.openURL.mockResolvedValue(true);
for (const source of [AppState, Linking]) {
  source.addEventListener = (event, listener) => DeviceEventEmitter.addListener(event, listener);
}

Object.assign(NativeModules, { RNMapsAirModule: {}, RNDatePicker: { addListener() {}, removeListeners() {} } });

jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
  findNodeHandle: (view) => (view ? 1 : null),
}));

// jest-expo's picture loader still answers by callback; the phone's gives a promise.
Object.defineProperty(NativeModules, 'ImageLoader', {
  value: { getConstants: () => ({}), getSize: async () => Object.assign([320, 240], { width: 320, height: 240 }) },
});

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    expoConfig: { hostUri: new URL(global.surroundings.gateway.url).host },
    getWebViewUserAgentAsync: async () => 'phone',
  },
}));

jest.mock('expo-application', () => ({
  nativeApplicationVersion: require('../../package.json').version,
  nativeBuildVersion: '1',
}));

jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageTag: 'nl-NL' }],
  getCalendars: jest.fn(() => [{ timeZone: 'Europe/Brussels' }]),
}));

jest.mock('expo-location', () => {
  const permitted = () => jest.fn(async () => ({ granted: true, status: 'granted', canAskAgain: true }));
  const coords = { latitude: 52.378, longitude: 4.8997, accuracy: 5 };
  return {
    Accuracy: { High: 4 },
    getForegroundPermissionsAsync: permitted(),
    requestForegroundPermissionsAsync: permitted(),
    getMotionActivityPermissionsAsync: permitted(),
    requestMotionActivityPermissionsAsync: permitted(),
    getCurrentPositionAsync: jest.fn(async () => ({ coords, timestamp: Date.now() })),
    watchPositionAsync: jest.fn(async () => ({ remove() {} })),
  };
});

// Downloads really go to the gateway.
jest.mock('expo-file-system/legacy', () => {
  const files = new Map();
  const download = async (url, uri, options) => {
    const answer = await fetch(url, options);
    files.set(uri, await answer.text());
    return { uri, status: answer.status };
  };
  return {
    cacheDirectory: 'file:///cache/',
    documentDirectory: 'file:///documents/',
    createDownloadResumable: (...request) => ({ downloadAsync: () => download(...request), cancelAsync() {} }),
    readAsStringAsync: async (uri) => files.get(uri),
    readDirectoryAsync: async (folder) => [...files.keys()].map((uri) => decodeURIComponent(uri.slice(folder.length))),
    copyAsync: async ({ from, to }) => void files.set(to, files.get(from)),
    deleteAsync: async (uri) => void files.delete(uri),
  };
});

// jest-expo passes for Expo Go, where the splash screen can't be set.
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn(), setOptions() {}, hide: jest.fn() }));
