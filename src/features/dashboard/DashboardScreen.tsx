import { useState } from 'react';
import { Screen } from '@/design-system/screens/Screen';
import { DashboardTrevvoStatus } from '@/features/menu/public/trevvo/DashboardTrevvoStatus';
import { DashboardPlanner } from '@/features/planner/public/form/DashboardPlanner';
import { DashboardBlocks } from './DashboardBlocks';
import { ShrinkingHeaderScrollView } from './header/ShrinkingHeaderScrollView';
import { DashboardNotification } from './notices/DashboardNotification';

/** The home screen. */
export function DashboardScreen() {
  const [isTouched, setIsTouched] = useState(false);

  return (
    <Screen
      useSafeInset
      onTouchStart={() => setIsTouched(true)}
      onTouchEnd={() => setIsTouched(false)}
      onTouchCancel={() => setIsTouched(false)}
      testID="dashboard-screen"
    >
      <ShrinkingHeaderScrollView aboveHeader={<DashboardNotification isTouched={isTouched} />}>
        <DashboardPlanner />
        <DashboardTrevvoStatus />
        <DashboardBlocks />
      </ShrinkingHeaderScrollView>
    </Screen>
  );
}
