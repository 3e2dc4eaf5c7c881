import { type CSSProperties, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import type { ColorValue, RefreshControlProps } from 'react-native';
import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import { scrollViewIn, usePullDown } from './usePullDown.web';

addStyleSheet(`
  @keyframes refresh-turns { to { rotate: 360deg; } }
  .refresh-key {
    position: absolute;
    z-index: 1;
    left: 50%;
    translate: -50% 8px;
    padding: 12px 16px;
    border: 0;
    border-radius: 8px;
    background: #172B4D;
    color: #FFFFFF;
    font: 1rem/1.25 ProximaSoft-Bold, system-ui, sans-serif;
  }
  .refresh-key:not(:focus-visible), .refresh-key[aria-disabled='true'] { opacity: 0; pointer-events: none; }
`);

const keyLabels: Record<string, string> = { nl: 'Vernieuwen', en: 'Refresh' };

const restingPlace = 56;

/** react-native-web draws the scroll view as the child of its refresh control. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors,
  tintColor,
  progressViewOffset = 0,
  testID,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const container = useRef<HTMLDivElement>(null);
  const { pulled, isPulling } = usePullDown(container, { enabled: enabled && !refreshing, onRelease: onRefresh });

  const offset = refreshing ? restingPlace : pulled;

  const [top, setTop] = useState(0);
  const findTop = () => setTop(scrollViewIn(container.current!).offsetTop);
  const isOut = offset > 0;
  useLayoutEffect(() => {
    if (isOut) setTop(scrollViewIn(container.current!).offsetTop);
  }, [isOut]);

  return (
    <div ref={container} style={{ display: 'contents' }} data-testid={testID}>
      {enabled && (
        // For those who can't pull; seen only when the tab key comes by.
        <button
          type="button"
          className="refresh-key"
          aria-disabled={refreshing}
          onFocus={findTop}
          onClick={() => refreshing || onRefresh?.()}
          style={{ top }}
        >
          {keyLabels[document.documentElement.lang] ?? keyLabels.en}
        </button>
      )}
      {children}
      <div style={{ ...styles.strip, top }}>
        <div
          role="progressbar"
          aria-hidden={!refreshing}
          style={{
            ...styles.disc,
            opacity: offset > 0 ? 1 : 0,
            translate: `0 ${offset + progressViewOffset}px`,
            transition: isPulling ? 'none' : 'translate 200ms ease-out, opacity 200ms',
          }}
        >
          <svg
            viewBox="0 0 24 24"
            aria-hidden="true"
            style={{
              ...styles.arc,
              color: (colors?.[0] ?? tintColor ?? 'gray') as Exclude<ColorValue, symbol> as string,
              rotate: `${pulled * 4}deg`,
              animation: refreshing ? 'refresh-turns 1s linear infinite' : undefined,
            }}
          >
            <circle cx="12" cy="12" r="9" fill="none" stroke="currentColor" strokeWidth="3" pathLength="100" />
          </svg>
        </div>
      </div>
    </div>
  );
}

const discSize = 40;

const styles = {
  strip: { position: 'absolute', insetInline: 0, height: 160, overflow: 'hidden', zIndex: 1, pointerEvents: 'none' },
  disc: {
    position: 'absolute',
    top: -discSize,
    insetInline: 0,
    width: discSize,
    height: discSize,
    margin: 'auto',
    borderRadius: discSize / 2,
    display: 'grid',
    placeItems: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgb(23 43 77 / 0.24)',
  },
  arc: { width: 24, height: 24, strokeDasharray: '70 30', strokeLinecap: 'round' },
} satisfies Record<string, CSSProperties>;
