import { LogBox } from 'react-native';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { UsageSelectors } from '@/app/analytics/UsageSelectors';
import { configuration } from '@/app/configuration/configuration';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { LocationService } from '@/app/location/LocationService';
import { locationServiceMiddleware } from '@/app/location/locationServiceMiddleware';
import { BugSnagSink } from '@/app/log/BugSnagSink';
import { ConsoleSink } from '@/app/log/ConsoleSink';
import { ElasticSearchApi } from '@/app/log/ElasticSearchApi';
import { ElasticSearchSink } from '@/app/log/ElasticSearchSink';
import { Log } from '@/app/log/Log';
import { LogLevel } from '@/app/log/LogLevel';
import { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { StoreComposition } from '@/app/store/StoreComposition';
import { clockStore } from '@/app/time/clockStore';
import { followGatewayClock, setClockDifference } from '@/app/time/gatewayClock';
import { NotificationService } from '@/features/disruptions/public/notifications/NotificationService';
import { WebContentfulApi } from '@/features/menu/public/news/WebContentfulApi';
import { WebContentfulService } from '@/features/menu/public/news/WebContentfulService';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { selectLanguage } from '@/localisation/selectLanguage';
import { initI18n } from '@/localisation/v1/textRuntime';
import { initI18nV2 } from '@/localisation/v2/textRuntime';
import { timeZone } from '@/platform/time-zone/timeZone';
import { slices } from './slices';
import { usageSelectors } from './usageSelectors';

// Everything that lives as long as the app, made once and in this order.

// Dates would else ask the system for its language, which takes a while the first time.
selectLanguage(undefined);

export const zoneAtStart = timeZone();

export const injector = new Injector();
injector.bindTo(ApiGateway, new ApiGateway(configuration.API_BASE_URL, new JWTGenerator()));
injector.bindTo(
  WebContentfulService,
  new WebContentfulService(injector.resolve(WebContentfulApi), configuration.VELUNO_WEB_SITE_URL),
);
injector.bindTo(StoreComposition, new StoreComposition(slices, [locationServiceMiddleware]));
PlanJourneyLocation.locationService = injector.resolve(LocationService);

if (__DEV__) LogBox.ignoreLogs(['new NativeEventEmitter']);

const elasticSearchApi = injector.resolve(ElasticSearchApi);
const consoleLevel = Log.toLogLevel(configuration.CONSOLE_LOG_LEVEL) ?? LogLevel.Debug;
console.debug('Logging to console with level', consoleLevel);
Log.registerSink(new ConsoleSink(consoleLevel))
  .registerSink(new ElasticSearchSink(elasticSearchApi, LogLevel.Information))
  .registerSink(new BugSnagSink(LogLevel.Error));

export const store = injector.resolve(initializeStore);
const { setDifference } = injector.resolve(clockStore).actions;
store.onUpdate(({ clock }) => clock.aheadMillis, setClockDifference);
followGatewayClock((aheadMillis) => store.dispatch(setDifference(aheadMillis)));
initI18n(store);
initI18nV2(store);
// The steps before the first view ask for content and push topics in the traveller's language too.
store.onUpdate(({ settings }) => settings.languageOverride, selectLanguage);
// The phone keeps the reminders in the words, and by the clock, of when they were scheduled.
store.onUpdate(
  ({ settings, clock }) => [settings.languageOverride, clock.aheadMillis],
  () => store.dispatch(injector.resolve(barcodeStore).actions.refreshScheduledPushNotifications()),
);
export const notifications = injector.resolve(NotificationService);
notifications.bindToStore(store);
injector.resolve(Persistor); // begins restoring the stored state

injector.bindTo(UsageSelectors, usageSelectors(injector));
export const analytics = injector.resolve(AnalyticsService);
