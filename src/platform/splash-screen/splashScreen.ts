import * as SplashScreen from 'expo-splash-screen';

/** Without this the splash screen goes with the first view, which is empty while the state is being restored. */
export function keepSplashScreen(): void {
  SplashScreen.preventAutoHideAsync();
}

export function hideSplashScreen(fadeMillis: number): void {
  SplashScreen.setOptions({ fade: true, duration: fadeMillis });
  SplashScreen.hide();
}
