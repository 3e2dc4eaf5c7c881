import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsAppActive } from '@/design-system/hooks/useIsAppActive';
import { styleConsts } from '@/design-system/style/styleConsts';
import { DashboardEventBanner } from '@/features/events/public/DashboardEventBanner';
import { BigWaitCta } from '@/features/wait/public/BigWaitCta';
import { DashboardEmvDebt, DashboardMissedCkiCko } from './cards/bankCardWarnings';
import { DashboardTicketButton } from './cards/DashboardTicketButton';
import { BlockArrivalContext } from './public/BlockArrival';
import { DashboardWidgets } from './widgets/DashboardWidgets';

/** In their order. Each decides by itself whether it has something to show. */
const blocks: ComponentType[] = [
  DashboardEmvDebt,
  DashboardMissedCkiCko,
  DashboardEventBanner,
  DashboardTicketButton,
  BigWaitCta,
  DashboardWidgets,
];

/** So long after the screen has appeared nobody has found yet what to press. */
const arrivalMillis = 700;

/**
 * What stands below the planner. A block that arrives when the traveller may be about to press something goes below
 * the others, and takes its own place once the screen has been left.
 */
export function DashboardBlocks() {
  const isSettled = useRef(false);
  const [late, setLate] = useState<ComponentType[]>([]);

  const isFocused = useIsFocused();
  const isInView = useIsAppActive() && isFocused;

  useEffect(() => {
    if (!isInView) return;
    const timer = setTimeout(() => {
      isSettled.current = true;
    }, arrivalMillis);
    return () => {
      clearTimeout(timer);
      isSettled.current = false;
      setLate([]);
    };
  }, [isInView]);

  const arrive = useCallback((block: ComponentType) => {
    if (isSettled.current) setLate((others) => [...others.filter((other) => other !== block), block]);
  }, []);

  return (
    <View style={styles.blocks}>
      {[...blocks.filter((block) => !late.includes(block)), ...late].map((block) => (
        <Block key={blocks.indexOf(block)} block={block} onArrival={arrive} />
      ))}
    </View>
  );
}

function Block({ block: Content, onArrival }: { block: ComponentType; onArrival: (block: ComponentType) => void }) {
  const tell = useCallback(() => onArrival(Content), [Content, onArrival]);
  return (
    <BlockArrivalContext value={tell}>
      <Content />
    </BlockArrivalContext>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: styleConsts.spacing16, paddingHorizontal: styleConsts.spacing16, paddingTop: styleConsts.spacing16 },
});
