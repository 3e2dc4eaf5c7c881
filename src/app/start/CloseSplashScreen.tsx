import { type PropsWithChildren, useEffect } from 'react';
import { hideSplashScreen } from '@/platform/splash-screen/splashScreen';

export function CloseSplashScreen({ children }: PropsWithChildren) {
  useEffect(() => hideSplashScreen(250), []);
  return children;
}
