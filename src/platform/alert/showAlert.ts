import { Alert } from 'react-native';

interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface AlertOptions {
  /** Whether a tap beside the alert or the back button closes it without an answer. */
  cancelable?: boolean;
  /** Runs when the alert was closed without an answer. */
  onDismiss?: () => void;
  /** Takes the alert away in a browser, where its screen can be left while it shows. */
  signal?: AbortSignal;
}

/** Shows the system's own dialog; without buttons it has one that only closes it. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  Alert.alert(title, message, buttons, options);
}
