import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

export function registerRootView(name: string, RootView: ComponentType): void {
  AppRegistry.registerComponent(name, () => RootView);
}
