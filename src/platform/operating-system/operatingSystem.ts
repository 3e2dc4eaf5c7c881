import { Platform } from 'react-native';

/** The one place that knows which system the app runs on, so that a test can stand in for it. */
export function operatingSystem(): typeof Platform.OS {
  return Platform.OS;
}
