import { act, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { isInFront, type NativeView, nameOf, nativeViews } from './nativeViews';

/** VoiceOver or TalkBack, as far as the props of the native views tell what it would do. */
export class ScreenReader {
  /** One of its stops on the screen in front says this. */
  async reads(text: string | RegExp): Promise<void> {
    await waitFor(() => expect(stops().map(nameOf).join('\n')).toMatch(text));
  }

  /** The app has it say this by itself, once, wherever the focus is. */
  async says(text: string): Promise<void> {
    await waitFor(() => expect(this.announcements().filter((said) => said.includes(text))).toHaveLength(1));
  }

  /** The two-finger "Z", which leaves a dialog on iOS. */
  async escapes(): Promise<void> {
    const dialog = nativeViews().findLast((view) => view.props.onAccessibilityEscape && isInFront(view));
    await act(async () => dialog!.props.onAccessibilityEscape());
  }

  private announcements(): string[] {
    const { mock } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
    const regions = nativeViews().filter(({ props }) => props.accessibilityLiveRegion === 'polite');
    return [
      ...mock.calls.map(([text]) => text),
      ...(Platform.OS === 'android' ? regions.filter(isInFront).map(nameOf) : []),
    ];
  }
}

function stops(): NativeView[] {
  return nativeViews().filter((view) => (view.props.accessible || String(view.type) === 'Text') && isInFront(view));
}
