import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what stands nowhere on the screen, after what it is saying already. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
