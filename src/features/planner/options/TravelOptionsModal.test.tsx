import { fireEvent, screen } from '@testing-library/react-native';
import { settingsStore } from '@/app/settings/settingsStore';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { PlannerProvider } from '../public/planning/PlannerProvider';
import { TravelOptionsModal } from './TravelOptionsModal';

jest.mock('@react-navigation/native', () => {
  const library = jest.requireActual('@react-navigation/native');
  // The screen stands alone here, with nothing to go back to.
  return { ...library, useNavigation: () => Object.assign(library.useNavigation(), { goBack() {} }) };
});

const modal = (
  <PlannerProvider>
    <TravelOptionsModal />
  </PlannerProvider>
);

test('the warning shows while every line type is off, and blocks nothing', async () => {
  const { store } = await drawView(modal);
  const warning = () => screen.queryByText('At least one transport must be selected');
  const types = ['Train', 'Bus', 'Tram', 'Metro', 'Ferry'];
  for (const type of types) {
    expect(warning()).toBeNull();
    fireEvent.press(screen.getByTestId(`toggle-${type}`));
  }
  expect(warning()).toBeOnTheScreen();

  expect(store.getState().settings.excludedTransportTypes).toBeUndefined();
  fireEvent.press(screen.getByTestId('save-as-standard'));
  expect(store.getState().settings.excludedTransportTypes).toEqual(types);
});

test('saving as default keeps the other speeds, and goes back to walking at both ends', async () => {
  const app = await startTestApp();
  const { actions, selectors } = app.injector.resolve(settingsStore);
  app.store.dispatch(actions.setSetting({ setting: 'firstMile', value: 'PrivateBicycle' }));
  const before = selectors.travelOptions(app.store.getState());
  await drawView(modal, app);

  fireEvent.press(screen.getByTestId('show-speed-settings'));
  const walkingSpeed = screen.getByRole('adjustable', { name: 'Walking speed' });
  for (const _ of ['to the maximum', 'and no further']) {
    fireEvent(walkingSpeed, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  }
  expect(walkingSpeed).toHaveAccessibilityValue({ text: '5 km/h' });
  fireEvent.press(screen.getByTestId('save-as-standard'));

  expect(selectors.travelOptions(app.store.getState())).toEqual({
    ...before,
    firstMile: 'Walk',
    maxTravelTimeAndSpeedCollection: {
      ...before.maxTravelTimeAndSpeedCollection,
      Walk: { maxTravelTime: 20, speed: 5 },
    },
  });
});
