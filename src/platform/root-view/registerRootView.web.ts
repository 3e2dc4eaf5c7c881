// Brings what loads the parts of the app that come in after the start.
import 'expo';
import { AppRegistry } from 'react-native';
import type * as Phone from './registerRootView';

export const registerRootView: typeof Phone.registerRootView = (name, RootView) => {
  AppRegistry.registerComponent(name, () => RootView);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
