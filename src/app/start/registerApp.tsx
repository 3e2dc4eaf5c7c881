import { registerRootView } from '@/platform/root-view/registerRootView';
import { App } from './App';

export function registerApp(prepare: () => Promise<void>): void {
  registerRootView('VelunoDuzororizUre', () => <App prepare={prepare} />);
}
