import { useEffect, useRef } from 'react';
import { focusHeading, isFocusLost } from './focusHeading.web';
import type { StepFocusProps } from './StepFocus';

export function StepFocus({ step, children }: StepFocusProps) {
  const frame = useRef<HTMLDivElement>(null);
  const lastStep = useRef(step);

  useEffect(() => {
    if (lastStep.current === step) return;
    lastStep.current = step;
    const part = frame.current!;
    const isSettled = () => !isFocusLost() || focusHeading(part);
    if (isSettled()) return;
    // A step that loads something first has its heading later.
    const watch = new MutationObserver(() => isSettled() && watch.disconnect());
    watch.observe(part, { childList: true, subtree: true });
    return () => watch.disconnect();
  }, [step]);

  return (
    <div ref={frame} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
