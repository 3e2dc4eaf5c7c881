import { AppRegistry } from 'react-native';
import type * as Phone from './registerRootView';

export const registerRootView: typeof Phone.registerRootView = (name, RootView) => {
  AppRegistry.registerComponent(name, () => RootView);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
