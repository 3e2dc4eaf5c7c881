import { join } from 'node:path';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRegistry, AppState, DeviceEventEmitter, Linking } from 'react-native';
import type { NativeSide } from './NativeSide';
import { isInFront, isOperable, isSeen, type NativeView, nameOf, nativeViews, textsOf } from './nativeViews';
import { phoneScreen } from './phoneScreen';
import type { Camera } from './pictures/Camera';

type Wording = string | RegExp;

declare const surroundings: { camera: Camera };

/** The phone's form of the app as a traveller handles it, in the words of the browser's journeys. */
export class PhoneTraveller {
  private readonly user = userEvent.setup();

  constructor(private readonly phone: NativeSide) {}

  /** Starts the app past the onboarding, by its icon or by a link such as "velunoapp://map". */
  async open(link?: string): Promise<void> {
    const { plainStorage } = require('@/platform/storage/plainStorage');
    const record = { hasOnboarded: true, _persist: { version: 2 } };
    await plainStorage.setItem('persist:@veluno-redux/onboarding', JSON.stringify(record));
    await this.openFirstTime(link);
  }

  /** Starts the app by a tap on a local notification that an earlier run has left in the tray. */
  async opensByNotification(content: { title: string; body: string; data: object }): Promise<void> {
    const notifications = require('expo-notifications');
    notifications.getLastNotificationResponse.mockReturnValueOnce({
      actionIdentifier: notifications.DEFAULT_ACTION_IDENTIFIER,
      notification: { date: Date.now(), request: { identifier: 'in-the-tray', content, trigger: null } },
    });
    await this.open();
  }

  async openFirstTime(link?: string): Promise<void> {
    jest.mocked(Linking.getInitialURL).mockResolvedValue(link ?? null);
    const register = jest.spyOn(AppRegistry, 'registerComponent');
    require('@/app/start/index');
    const [, rootViewOf] = register.mock.calls.find(([name]) => name === 'VelunoDuzororizUre')!;
    const RootView = rootViewOf();
    render(<RootView />);
    await this.seesNative('RNSScreen');
  }

  /** A link reaches the app while it runs. */
  async followsLink(url: string): Promise<void> {
    await act(async () => DeviceEventEmitter.emit('url', { url }));
  }

  async lookAwayAndBack(): Promise<void> {
    for (const state of ['background', 'active'] as const) {
      AppState.currentState = state;
      await act(async () => DeviceEventEmitter.emit('change', state));
    }
  }

  /** The phone notices its connection, or its loss. Whether the gateway answers is for the walk to order. */
  async goesOnline(isOnline: boolean): Promise<void> {
    await act(async () => require('expo-network').connect(isOnline));
  }

  async press(name: Wording): Promise<void> {
    await this.operate(await this.control(name));
  }

  async pressId(testID: Wording): Promise<void> {
    await this.operate(await this.seesId(testID));
  }

  /** Replaces what stands in the field of this label, or else in the first one. */
  async types(text: string, label: Wording = ''): Promise<void> {
    const field = await this.find(`field "${label}"`, () =>
      nativeViews('TextInput').find((view) => isInFront(view) && loosely(label).test(nameOf(view))),
    );
    await this.user.clear(field);
    await this.user.type(field, text, { skipBlur: true });
  }

  /** In the planner form: opens the picker, types the name and takes the first place of that name. */
  async pickPlace(row: 'from' | 'to', name: string): Promise<void> {
    await this.pressId(`route-location-${row}`);
    await this.types(name);
    // The places that were offered before stay until there are results.
    await this.find('search results', () => screen.queryByTestId('regular-picker-locations') === null || undefined);
    await this.press(name);
    await this.control(new RegExp(`:${name}`));
  }

  /** From anywhere with the tab bar in view, while developer mode is off. */
  async opensDeveloperMenu(): Promise<void> {
    await this.press('Meer, tab');
    const heading = await this.find('heading of the menu', () => screen.queryByText('Reisinformatie') ?? undefined);
    for (let taps = 0; taps < 7; taps++) fireEvent.press(heading);
    await this.press('Developer menu');
  }

  /** Presses a button of the system's dialog that has this in its title or message. */
  async answersAlert(text: Wording, answer: Wording): Promise<void> {
    const { alerts } = this.phone;
    const alert = await this.find(`alert "${text}"`, () => alerts.find((open) => loosely(text).test(open.text)));
    const button = alert.buttons.find((offered) => loosely(answer).test(offered.text ?? ''));
    if (!button) throw new Error(`No "${answer}" among ${alert.buttons.map((offered) => offered.text).join(', ')}`);
    alerts.splice(alerts.indexOf(alert), 1);
    await act(async () => void button.onPress?.());
  }

  /** Taps the scheduled or shown notification that has this in its title or body. */
  async tapsNotification(text: Wording): Promise<void> {
    const notifications = require('expo-notifications');
    const request = await this.find(`notification "${text}"`, () =>
      (notifications.requests() as { content: { title?: string; body?: string } }[]).find(({ content }) =>
        loosely(text).test(`${content.title}\n${content.body}`),
      ),
    );
    await act(async () => notifications.tap(request));
  }

  /** The header's way back, which is the system's own view. */
  async goesBack(): Promise<void> {
    const inFront = await this.find('screen to leave', () =>
      nativeViews('RNSScreen').findLast((view) => view.props.onDismissed && isInFront(view)),
    );
    const event = inFront.props.preventNativeDismiss ? 'nativeDismissCancelled' : 'dismissed';
    fireEvent(inFront, event, { nativeEvent: { dismissCount: 1 } });
  }

  async sees(text: Wording): Promise<void> {
    await this.find(`text "${text}"`, () => textsInView(text)[0]);
  }

  async doesNotSee(text: Wording): Promise<void> {
    await this.find(`end to "${text}"`, () => textsInView(text).length === 0);
  }

  /** The header is the system's own view, and its title no text of the app. */
  async seesTitle(title: Wording): Promise<void> {
    await this.find(`title "${title}"`, () =>
      nativeViews('RNSScreenStackHeaderConfig').some(
        (view) => isInFront(view) && loosely(title).test(view.props.title),
      ),
    );
  }

  async seesJourneys(): Promise<void> {
    await this.seesId('trip-summary-btn');
  }

  /** Kept in build/walks, to be looked at. What can't be read or pressed in it is something to complain of. */
  async takesPicture(name: string): Promise<void> {
    await this.comesToRest();
    const screen = phoneScreen();
    const path = join('build/walks', `${name}.${screen.os}.png`);
    const faults = await surroundings.camera.takePicture(this.phone.layout.windows(), screen, path);
    for (const fault of faults) this.phone.complaints.add(`In the picture "${name}": ${fault}`);
  }

  /** A list draws more rows and a sheet moves once they know their place; they may do so more than once. */
  private async comesToRest(): Promise<void> {
    for (let looks = 0, quietLooks = 0; looks < 40 && quietLooks < 4; looks++) {
      quietLooks = this.phone.catchUp() ? 0 : quietLooks + 1;
      await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    }
  }

  seesId(testID: Wording): Promise<NativeView> {
    return this.find(`view "${testID}"`, () => screen.queryAllByTestId(testID)[0]);
  }

  /** The first native view of a kind, such as "RNMapsMarker" or "WebView", to read its props or send it an event. */
  seesNative(kind: string): Promise<NativeView> {
    return this.find(kind, () => nativeViews(kind).find(isInFront));
  }

  private control(name: Wording): Promise<NativeView> {
    return this.find(`control "${name}"`, () =>
      nativeViews().find((view) => isOperable(view) && loosely(name).test(nameOf(view)) && isInFront(view)),
    );
  }

  private async operate(control: NativeView): Promise<void> {
    const isSystemSwitch = /Switch$/.test(String(control.type));
    if (isSystemSwitch) fireEvent(control, 'valueChange', !(control.props.value ?? control.props.on));
    else await this.user.press(control);
  }

  private find<Found>(sought: string, look: () => Found | undefined | false): Promise<Found> {
    const attempt = () => {
      this.phone.catchUp();
      const found = look();
      if (!found) throw new Error(`There is no ${sought}`);
      return found;
    };
    return waitFor(attempt, { onTimeout: (error) => this.explain(error) });
  }

  private explain({ message }: Error): Error {
    const texts = nativeViews('Text').filter(isInFront).flatMap(textsOf);
    const alerts = this.phone.alerts.map(({ text }) => `Alert: ${text}`);
    return new Error(
      [message, `On the screen: ${texts.join(' | ')}`, ...alerts, ...this.phone.complaints].join('\n\n'),
    );
  }
}

function textsInView(text: Wording): NativeView[] {
  return screen.queryAllByText(loosely(text), { includeHiddenElements: true }).filter(isSeen);
}

/** A text stands for every text that holds it, whatever the capitals. */
function loosely(text: Wording): RegExp {
  return typeof text === 'string' ? new RegExp(text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'i') : text;
}
