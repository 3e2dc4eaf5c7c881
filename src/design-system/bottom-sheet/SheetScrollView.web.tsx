import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useContext, useEffect, useRef } from 'react';
import type * as Phone from './SheetScrollView';
import { SheetStepContext } from './SheetStepContext';

/** The sheet itself answers to fingers and a held mouse; wheel and Tab key are left to do here. */
export const SheetScrollView: typeof Phone.SheetScrollView = (props) => {
  const { isHighest, step } = useContext(SheetStepContext);
  const area = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const element = area.current!;
    const onWheel = (event: WheelEvent) => {
      if (event.deltaY <= 0 || isHighest()) return;
      event.preventDefault();
      step(1);
    };
    const onFocus = ({ target }: FocusEvent) => {
      undoScrollingAround(element);
      const isBelowWindow = (target as Element).getBoundingClientRect().bottom > window.innerHeight;
      if (isBelowWindow && !isHighest()) step(Number.POSITIVE_INFINITY);
    };
    element.addEventListener('wheel', onWheel, { passive: false });
    element.addEventListener('focusin', onFocus);
    return () => {
      element.removeEventListener('wheel', onWheel);
      element.removeEventListener('focusin', onFocus);
    };
  });

  return (
    <div ref={area} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
      <BottomSheetScrollView {...props} />
    </div>
  );
};

/** To show what has the focus, a browser moves even what nobody can scroll: here the sheet within its area. */
function undoScrollingAround(element: Element): void {
  for (let around = element.parentElement; around; around = around.parentElement) {
    if (around.scrollTop > 0 && getComputedStyle(around).overflowY === 'hidden') around.scrollTop = 0;
  }
}
