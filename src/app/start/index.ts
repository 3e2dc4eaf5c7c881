import '@/platform/first-of-all/firstOfAll';
import './singletons';
import { crashReporterKey } from '@/app/configuration/configuration';
import { Log } from '@/app/log/Log';
import { maskSecrets } from '@/app/log/maskSecrets';
import { startCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { appVersion, uniqueId } from '@/platform/device/device';
import { openApp } from './openApp';

startCrashReporter({ id: uniqueId() }, crashReporterKey, maskSecrets);
openApp();
Log.info('Started version {Version}', appVersion());
