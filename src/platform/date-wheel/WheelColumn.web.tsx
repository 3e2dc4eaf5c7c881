import {
  type CSSProperties,
  type KeyboardEvent,
  type PointerEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import type { WheelRow } from './wheelColumns';

// The ring stands around the chosen row: around the whole column it would fade away with the other rows.
addStyleSheet(`
  .wheel-column > :focus-visible { outline: none; }
  .wheel-column:has(> :focus-visible) > :first-child { outline: 2px solid #172B4D; outline-offset: -2px; border-radius: 4px; }
`);

interface WheelColumnProps {
  name: string;
  rows: WheelRow[];
  selected: number;
  onSelect: (index: number) => void;
}

const rowHeight = 40;
const settleMillis = 100;

export function WheelColumn({ name, rows, selected, onSelect }: WheelColumnProps) {
  const column = useRef<HTMLDivElement>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const drag = useRef<{ y: number; top: number; moved: boolean }>(undefined);
  const [turns, setTurns] = useState(0);

  useEffect(() => () => clearTimeout(settling.current), []);

  // After every turn too: a row outside the bounds is turned back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: fewer rows can have moved the column
  useLayoutEffect(() => {
    const isFirst = turns === 0 && column.current!.scrollTop === 0;
    column.current!.scrollTo({ top: selected * rowHeight, behavior: isFirst ? 'instant' : 'smooth' });
  }, [selected, rows.length, turns]);

  const select = (index: number) => {
    if (index !== selected && rows[index]) onSelect(index);
    setTurns((count) => count + 1);
  };

  const scroll = () => {
    clearTimeout(settling.current);
    settling.current = setTimeout(() => {
      const shown = Math.round(column.current!.scrollTop / rowHeight);
      if (shown !== selected && !drag.current) select(shown);
    }, settleMillis);
  };

  const pressKey = (event: KeyboardEvent) => {
    const steps = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 }[event.key];
    if (!steps) return;
    event.preventDefault();
    select(Math.min(Math.max(0, selected + steps), rows.length - 1));
  };

  // Fingers turn the column by scrolling; a mouse drags it.
  const startDrag = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse') return;
    drag.current = { y: event.clientY, top: column.current!.scrollTop, moved: false };
  };
  const moveDrag = (event: PointerEvent) => {
    if (!drag.current) return;
    const distance = drag.current.y - event.clientY;
    if (!drag.current.moved && Math.abs(distance) < 4) return;
    if (!drag.current.moved) column.current!.setPointerCapture(event.pointerId);
    drag.current.moved = true;
    column.current!.style.scrollSnapType = 'none';
    column.current!.scrollTop = drag.current.top + distance;
  };
  const endDrag = () => {
    const wasDragged = drag.current?.moved;
    drag.current = undefined;
    if (!wasDragged) return;
    column.current!.style.scrollSnapType = 'y mandatory';
    scroll();
  };

  return (
    <div className="wheel-column" style={styles.frame}>
      <div style={styles.band} />
      <div
        ref={column}
        role="spinbutton"
        tabIndex={0}
        aria-label={name}
        aria-valuenow={selected}
        aria-valuetext={rows[selected]?.label}
        style={styles.column}
        onScroll={scroll}
        onKeyDown={pressKey}
        onPointerDown={startDrag}
        onPointerMove={moveDrag}
        onPointerUp={endDrag}
        onPointerCancel={endDrag}
      >
        {rows.map(({ label, isWithinBounds }, index) => (
          // biome-ignore lint/a11y: a shortcut for the pointer; the column itself takes the keys
          <div
            key={index}
            style={{ ...styles.row, opacity: index === selected ? 1 : isWithinBounds ? 0.6 : 0.25 }}
            onClick={() => select(index)}
          >
            {label}
          </div>
        ))}
      </div>
    </div>
  );
}

const styles = {
  frame: { position: 'relative', flex: '0 1 auto' },
  band: {
    position: 'absolute',
    insetInline: 0,
    top: 2 * rowHeight,
    height: rowHeight,
    backgroundColor: '#E7F6FF',
  },
  column: {
    position: 'relative',
    height: 5 * rowHeight,
    paddingBlock: 2 * rowHeight,
    paddingInline: 12,
    boxSizing: 'border-box',
    overflowY: 'scroll',
    overscrollBehavior: 'contain',
    scrollSnapType: 'y mandatory',
    scrollbarWidth: 'none',
    userSelect: 'none',
    cursor: 'ns-resize',
    maskImage: 'linear-gradient(transparent, black 35%, black 65%, transparent)',
  },
  row: {
    display: 'grid',
    placeItems: 'center',
    height: rowHeight,
    scrollSnapAlign: 'center',
    color: '#172B4D',
    fontFamily: 'ProximaSoft-Regular, system-ui, sans-serif',
    fontSize: 'min(1.125rem, 6vw)',
    whiteSpace: 'nowrap',
  },
} satisfies Record<string, CSSProperties>;
