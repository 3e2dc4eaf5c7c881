import type { CSSProperties } from 'react';
import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import type * as Phone from './TurningView';

addStyleSheet('@keyframes turning { to { rotate: -360deg; } }');

export const TurningView: typeof Phone.TurningView = ({ style, children }) => (
  <div style={{ ...(style as CSSProperties), display: 'flex', animation: 'turning 1s linear infinite' }}>
    {children}
  </div>
);
