import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';

/**
 * How much the system covers of a view that fills the window. The thin line at the foot of iOS hides nothing,
 * but a button keeps clear of it.
 */
export function useSystemBars(): { statusBar: number; buttonBar: number; homeLine: number } {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const buttonBar = operatingSystem() === 'android' ? bottom : 0;
  return { statusBar: top, buttonBar, homeLine: bottom - buttonBar };
}
