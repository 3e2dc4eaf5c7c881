import * as SplashScreen from 'expo-splash-screen';

SplashScreen.preventAutoHideAsync();

export function hideSplashScreen(fadeMillis: number): void {
  SplashScreen.setOptions({ fade: true, duration: fadeMillis });
  SplashScreen.hide();
}
