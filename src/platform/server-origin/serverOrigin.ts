import Constants from 'expo-constants';

/** The development server that a phone's development build has loaded the app from. */
export function serverOrigin(): string {
  const host = Constants.expoConfig?.hostUri;
  if (!host) throw new Error('API_BASE_URL must be a full address in a build for the stores');
  return `http://${host}`;
}
