import { format } from 'node:util';
import { Alert, type AlertButton, StyleSheet } from 'react-native';
import { Layout } from './Layout';
import { type NativeView, nativeViews, textsOf } from './nativeViews';
import { phoneScreen } from './phoneScreen';

// biome-ignore lint/suspicious/noReactNativeDeepImports: the only list of what the native views accept
const knownStyles = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

/** The app goes on by itself between two steps, as it does on a phone. */
const aboutTheTest = /not wrapped in act|not configured to support act/;

/** Counted by device.js. */
declare const drawnChanges: number;

interface OpenAlert {
  text: string;
  buttons: AlertButton[];
}

/** Does for the app's views what a phone would, and notes what a phone would object to. */
export class NativeSide {
  /** What a phone would show in a red or yellow box, or silently leave out. */
  readonly complaints = new Set<string>();
  readonly alerts: OpenAlert[] = [];
  readonly layout = new Layout();
  private seenChanges = 0;
  private readonly announced = new WeakSet<NativeView>();

  constructor() {
    console.error = console.warn = (...parts) => {
      const text = format(...parts);
      if (!aboutTheTest.test(text)) this.complaints.add(text.split('\n').slice(0, 4).join('\n'));
    };
    if (!process.env.SHOW_LOG) console.debug = console.info = console.log = () => {};
    Alert.alert = (title, message = '', buttons = [{ text: 'OK' }]) => {
      this.alerts.push({ text: `${title}\n${message}`, buttons });
    };
  }

  /** Looks at the app if React has drawn something new; answers whether a view has moved by that. */
  catchUp(): boolean {
    if (this.seenChanges === drawnChanges) return false;
    this.seenChanges = drawnChanges;
    const hasMoved = this.layout.announce();
    for (const view of nativeViews()) {
      this.checkTexts(view);
      if (this.announced.has(view)) continue;
      this.announced.add(view);
      this.checkStyle(view);
      announce(view);
    }
    return hasMoved;
  }

  private checkTexts(view: NativeView): void {
    const text = String(view.type) !== 'Text' && textsOf(view).join('');
    if (text) this.complaints.add(`Text "${text}" outside <Text>, in ${view.type}`);
  }

  private checkStyle(view: NativeView): void {
    for (const name of Object.keys(StyleSheet.flatten(view.props.style) ?? {})) {
      if (!(name in knownStyles)) this.complaints.add(`Unknown style "${name}" on ${view.type}`);
    }
  }
}

/** What a phone tells each new view, beside its place. */
function announce({ props }: NativeView): void {
  const { width, height, insets } = phoneScreen();
  const frame = { x: 0, y: 0, width, height };
  props.onInsetsChange?.({ nativeEvent: { insets: { ...insets, left: 0, right: 0 }, frame } });
  props.onMapReady?.({ nativeEvent: {} });
}
