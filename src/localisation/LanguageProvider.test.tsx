import { act, render, screen } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { DateTime } from 'luxon';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Injector } from '@/app/registry/Injector';
import { settingsStore } from '@/app/settings/settingsStore';
import { initializeStore } from '@/app/store/initializeStore';
import { StoreComposition } from '@/app/store/StoreComposition';
import { getBackOfficeLanguage } from './backOfficeLanguage';
import { LanguageProvider } from './LanguageProvider';
import type { Language } from './textPair';
import { i18n as olderTexts } from './v1/i18n';
import { i18n } from './v2/i18n';

jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => [{ languageTag: 'nl-BE' }]) }));
const speakOnDevice = (languageTag: string) => jest.mocked(getLocales).mockReturnValue([{ languageTag }] as never);

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-02T12:00:00') }));
afterEach(() => jest.useRealTimers());

function Today() {
  return (
    <Text>
      {i18n.time.relativeDay.today} {olderTexts.generic.cancelBtn} {DateTime.now().toFormat('cccc')}{' '}
      {getBackOfficeLanguage()}
    </Text>
  );
}

function openApp(languageOverride?: 'nl' | 'en' | '') {
  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition({ settings: settingsStore }));
  const store = injector.resolve(initializeStore);
  const choose = (value: string | undefined) =>
    store.dispatch(
      injector.resolve(settingsStore).actions.setSetting({ setting: 'languageOverride', value: value as Language }),
    );
  choose(languageOverride);

  const synchronizeSubscriptions = jest.fn(async () => {});
  render(
    <Provider store={store}>
      <LanguageProvider synchronizeSubscriptions={synchronizeSubscriptions}>
        <Today />
      </LanguageProvider>
    </Provider>,
  );
  return { choose, synchronizeSubscriptions };
}

const dutch = 'vandaag Annuleren maandag NL';
const english = 'today Cancel Monday EN';
const wait = (millis: number) => act(() => jest.advanceTimersByTime(millis));

test.each([
  ['nl-BE', undefined, dutch],
  ['nl-BE', '', dutch],
  ['nl-BE', 'en', english],
  ['fr-FR', undefined, english],
  ['en-US', 'nl', dutch],
] as const)('a device in %s with the choice %j', (tag, override, text) => {
  speakOnDevice(tag);
  openApp(override);
  expect(screen.toJSON()).toBeNull();
  wait(10);
  screen.getByText(text);
});

test('choosing another language takes the views away and builds them anew, once', () => {
  speakOnDevice('nl-NL');
  const { choose, synchronizeSubscriptions } = openApp();
  wait(10);
  expect(synchronizeSubscriptions).toHaveBeenCalledTimes(1);

  act(() => void choose('en'));
  expect(screen.toJSON()).toBeNull();
  wait(5);
  act(() => void choose('nl'));
  act(() => void choose('en'));
  wait(9);
  expect(screen.toJSON()).toBeNull();
  wait(1);
  screen.getByText(english);
  expect(synchronizeSubscriptions).toHaveBeenCalledTimes(2);
});
