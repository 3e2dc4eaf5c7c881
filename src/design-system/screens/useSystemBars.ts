import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';

/** How much the system covers of a view that fills the window. The thin line at the foot of iOS hides nothing. */
export function useSystemBars(): { statusBar: number; buttonBar: number } {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  return { statusBar: top, buttonBar: operatingSystem() === 'android' ? bottom : 0 };
}
