import '@/platform/gestures/GestureRoot';
import './singletons';
import { crashReporterKey } from '@/app/configuration/configuration';
import { Log } from '@/app/log/Log';
import { startCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { appVersion, uniqueId } from '@/platform/device/device';
import { registerRootView } from '@/platform/root-view/registerRootView';
import { App } from './App';

startCrashReporter({ id: uniqueId() }, crashReporterKey);
registerRootView('VelunoDuzororizUre', App);
Log.info('Started version {Version}', appVersion());
